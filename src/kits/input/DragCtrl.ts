import type { Point, TouchEvent } from '../../engine';
import { PolygonCollider } from '../../engine/overlaps';
import { wayIntoReach } from '../screen/playArea';
import { TouchBase } from './TouchBase';

export enum DragDirection {
  任意方向 = 0,
  水平 = 1,
  垂直 = 2,
}

/** One finger drags the node. Its polygon collider is the piece's shape, for subclasses. */
export class DragCtrl extends TouchBase {
  dragDirection = DragDirection.任意方向;
  dragFingerMaxNum = 1;
  _orignPos: Point = { x: 0, y: 0 };
  _polygon: readonly Point[] = [];
  private hasMoved = false;

  onReset(): void {
    this.setPos(this._orignPos);
  }
  override onLoad(): void {
    const { x, y } = this.node;
    this._orignPos = { x, y };
    this._polygon = this.node.get(PolygonCollider)?.points ?? [];
    this.openTouchListener();
  }
  override onDisable(): void {
    this.closeTouchListener();
  }

  openTouchListener(): void {
    this.listen();
  }
  /** Also ends a drag that is under way. */
  closeTouchListener(): void {
    this.stopListening();
  }

  override onTouchStart(event: TouchEvent): void {
    this.hasMoved = false;
    super.onTouchStart(event);
  }
  override onTouchMove({ touches, delta }: TouchEvent): void {
    if (touches.length > this.dragFingerMaxNum) return;
    this.hasMoved = true;
    this.moveBy(delta);
  }
  override onTouchEnd(event: TouchEvent): void {
    super.onTouchEnd(event);
    if (!this.hasMoved) return;
    const back = wayIntoReach(this.node.worldPlace);
    if (back.x || back.y) this.moveBy(back);
  }
  private moveBy(way: Point): void {
    const { x, y, parent } = this.node;
    // On a scaled board the piece would run ahead of the finger.
    const [from, to] = [{ x: 0, y: 0 }, way].map((point) => parent!.toLocal(point));
    this.setPos({
      x: this.dragDirection === DragDirection.垂直 ? x : x + to.x - from.x,
      y: this.dragDirection === DragDirection.水平 ? y : y + to.y - from.y,
    });
  }

  /** Every move goes through here, so a subclass can refuse or adjust a place. */
  setPos({ x, y }: Point): void {
    this.node.x = x;
    this.node.y = y;
  }
}
