import { Component, type Point } from '../../../engine';
import { rectHolds } from '../../../engine/geometry';

/** A cell of the board. */
export class NeighbourBoxItem extends Component {
  /** Somebody sits here. */
  haveTag = false;

  get isVisible(): boolean {
    return this.node.active;
  }
  set isVisible(visible: boolean) {
    this.node.active = visible;
  }
  /** Not seen, and yet a seat. */
  get isLucency(): boolean {
    return this.node.opacity === 0;
  }
  set isLucency(clear: boolean) {
    this.node.opacity = clear ? 0 : 255;
  }

  addTag(): void {
    this.haveTag = true;
  }
  removeTag(): void {
    this.haveTag = false;
  }
  checkTouchPointInSelfRect(point: Point): boolean {
    return rectHolds(this.node.worldBox(), point);
  }
}
