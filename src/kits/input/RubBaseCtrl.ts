import type { Node, Point, TouchEvent } from '../../engine';
import { pointInPolygon } from '../../engine/geometry';
import { PolygonCollider } from '../../engine/overlaps';
import { TouchBase } from './TouchBase';

/** The base of rubbing: follows the one finger that came down inside the area, until the action is finished. */
export abstract class RubBaseCtrl extends TouchBase {
  /** The rub area; the node's own collider when none is set. */
  mPolygon?: PolygonCollider;
  /** What is acted on; the own node when none is set. */
  mTarget?: Node;
  /** How far from its start a finger has to be for a move to count. */
  rubDistance = 10;
  lastPoint: Point = { x: 0, y: 0 };
  _finishAction = false;

  get polygon(): PolygonCollider | undefined {
    this.mPolygon ??= this.node.get(PolygonCollider);
    return this.mPolygon;
  }
  get target(): Node {
    return this.mTarget ?? this.node;
  }
  get finishAction(): boolean {
    return this._finishAction;
  }

  override onLoad(): void {
    this.openTouch();
    this.setFinishActionState(false);
  }
  override onDisable(): void {
    this.closeTouch();
  }

  openTouch(): void {
    this.listen();
  }
  closeTouch(): void {
    this.stopListening();
  }

  override onTouchStart(event: TouchEvent): void {
    if (!pointInPolygon(this.node.toLocal(event.location), this.polygon?.points ?? [])) return;
    this.lastPoint = event.location;
    super.onTouchStart(event);
    console.log('进入touchstart并开启touchmove');
  }
  abstract override onTouchMove(event: TouchEvent): void;

  setFinishActionState(finished: boolean): void {
    this._finishAction = finished;
    if (finished) this.closeTouch();
    else this.openTouch();
  }
}
