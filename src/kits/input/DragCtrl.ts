import { Component, type Point, type TouchEvent } from '../../engine';
import { PolygonCollider } from '../../engine/overlaps';
import { keepInReach } from '../screen/playArea';
import { PieceFinger } from './PieceFinger';

export enum DragDirection {
  任意方向 = 0,
  水平 = 1,
  垂直 = 2,
}

/** One finger drags the node. Its polygon collider is the piece's shape, for subclasses. */
export class DragCtrl extends Component {
  dragDirection = DragDirection.任意方向;
  dragFingerMaxNum = 1;
  _orignPos: Point = { x: 0, y: 0 };
  _polygon: readonly Point[] = [];
  private readonly pieceFinger = new PieceFinger();
  private hasMoved = false;

  onReset(): void {
    this.setPos(this._orignPos);
  }
  onLoad(): void {
    const { x, y } = this.node;
    this._orignPos = { x, y };
    this._polygon = this.node.get(PolygonCollider)?.points ?? [];
    this.openTouchListener();
  }
  onDisable(): void {
    this.closeTouchListener();
  }

  openTouchListener(): void {
    this.node.on('start', this.hearStart, this);
    this.node.on('end', this.hearEnd, this);
    this.node.on('cancel', this.hearEnd, this);
  }
  /** Also ends a drag that is under way. */
  closeTouchListener(): void {
    for (const type of ['start', 'move', 'end', 'cancel'] as const) this.node.off(type, undefined, this);
    this.pieceFinger.letGo();
  }

  onTouchStart(_event: TouchEvent): void {
    this.hasMoved = false;
    this.node.on('move', this.hearMove, this);
  }
  onTouchMove({ touches, delta }: TouchEvent): void {
    if (touches.length > this.dragFingerMaxNum) return;
    this.hasMoved = true;
    const { x, y, parent } = this.node;
    // On a scaled board the piece would run ahead of the finger.
    const [from, to] = [{ x: 0, y: 0 }, delta].map((point) => parent!.toLocal(point));
    this.setPos({
      x: this.dragDirection === DragDirection.垂直 ? x : x + to.x - from.x,
      y: this.dragDirection === DragDirection.水平 ? y : y + to.y - from.y,
    });
  }
  onTouchEnd(_event: TouchEvent): void {
    this.node.off('move', this.hearMove, this);
    if (this.hasMoved) keepInReach(this.node);
  }

  /** Every move goes through here, so a subclass can refuse or adjust a place. */
  setPos({ x, y }: Point): void {
    this.node.x = x;
    this.node.y = y;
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
