import { Component, type Point, type TouchEvent } from '../../engine';

/** The finger pulls the parent sideways. */
export class TouchMove extends Component {
  minX = -1000;
  maxX = 1000;
  /** In the space in which the parent stands. */
  lastTouchPos?: Point;

  onLoad(): void {
    this.node.on('start', this.touchStart, this);
    this.node.on('move', this.touchMove, this);
  }

  touchStart({ location }: TouchEvent): void {
    this.lastTouchPos = this.node.parent?.parent?.toLocal(location);
  }
  touchMove({ location }: TouchEvent): void {
    const parent = this.node.parent;
    const place = parent?.parent?.toLocal(location);
    if (!parent || !place || !this.lastTouchPos) return;
    const x = parent.x + place.x - this.lastTouchPos.x;
    parent.x = Math.min(this.maxX, Math.max(this.minX, x));
    this.lastTouchPos = place;
  }
}
