import { Component, type Node, type Point, type TouchEvent } from '../../engine';
import { pointInPolygon } from '../../engine/geometry';
import { PolygonCollider } from '../../engine/overlaps';
import { PieceFinger } from './PieceFinger';

/** The base of rubbing: follows the one finger that came down inside the area, until the action is finished. */
export abstract class RubBaseCtrl extends Component {
  /** The rub area; the node's own collider when none is set. */
  mPolygon?: PolygonCollider;
  /** What is acted on; the own node when none is set. */
  mTarget?: Node;
  /** How far from its start a finger has to be for a move to count. */
  rubDistance = 10;
  lastPoint: Point = { x: 0, y: 0 };
  _finishAction = false;
  private readonly pieceFinger = new PieceFinger();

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

  onLoad(): void {
    this.openTouch();
    this.setFinishActionState(false);
  }
  onDisable(): void {
    this.closeTouch();
  }

  openTouch(): void {
    this.node.on('start', this.hearStart, this);
    this.node.on('end', this.hearEnd, this);
    this.node.on('cancel', this.hearEnd, this);
  }
  closeTouch(): void {
    for (const type of ['start', 'move', 'end', 'cancel'] as const) this.node.off(type, undefined, this);
    this.pieceFinger.letGo();
  }

  onTouchStart({ location }: TouchEvent): void {
    if (!pointInPolygon(this.node.toLocal(location), this.polygon?.points ?? [])) return;
    this.lastPoint = location;
    this.node.on('move', this.hearMove, this);
    console.log('进入touchstart并开启touchmove');
  }
  abstract onTouchMove(event: TouchEvent): void;
  onTouchEnd(_event: TouchEvent): void {
    this.node.off('move', this.hearMove, this);
  }

  setFinishActionState(finished: boolean): void {
    this._finishAction = finished;
    if (finished) this.closeTouch();
    else this.openTouch();
  }

  private hearStart(event: TouchEvent): void {
    if (this.pieceFinger.leads(event)) this.onTouchStart(event);
  }
  private hearMove(event: TouchEvent): void {
    if (this.pieceFinger.leads(event)) this.onTouchMove(event);
  }
  private hearEnd(event: TouchEvent): void {
    if (this.pieceFinger.leads(event)) this.onTouchEnd(event);
  }
}
