/*
 * Turns the moves of one finger on this node into sideways steps of its parent, held between
 * `minX` and `maxX`. A start stores the finger's place in the grandparent's space, which the
 * pulling doesn't shift, and each move adds the difference since the last one.
 */
import { Component, type Point, type TouchEvent } from '../../engine';
import { FirstFinger } from './FirstFinger';

/** The finger pulls the parent sideways. */
export class TouchMove extends Component {
  minX = -1000;
  maxX = 1000;
  /** In the space in which the parent stands. */
  lastTouchPos?: Point;
  private readonly finger = new FirstFinger();

  override onLoad(): void {
    this.node.on('start', this.touchStart, this);
    this.node.on('move', this.touchMove, this);
    this.node.on('end', this.touchEnd, this);
    this.node.on('cancel', this.touchEnd, this);
  }

  touchStart(event: TouchEvent): void {
    if (this.finger.leads(event)) this.lastTouchPos = this.node.parent?.parent?.toLocal(event.location);
  }
  touchMove(event: TouchEvent): void {
    if (!this.finger.leads(event)) return;
    const parent = this.node.parent;
    const place = parent?.parent?.toLocal(event.location);
    if (!parent || !place || !this.lastTouchPos) return;
    const x = parent.x + place.x - this.lastTouchPos.x;
    parent.x = Math.min(this.maxX, Math.max(this.minX, x));
    // Stored even when x was cut off, so the parent turns back at once: with `maxX` 330, a finger
    // at 310, 400, 395 gives 310, 330, 325.
    this.lastTouchPos = place;
  }
  private touchEnd(event: TouchEvent): void {
    this.finger.leads(event);
  }
}
