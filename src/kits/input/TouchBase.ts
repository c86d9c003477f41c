import { Component, type TouchEvent } from '../../engine';

/** The base of touchable pieces: hears its own node's touches, and moves only while one is down. */
export abstract class TouchBase extends Component {
  onLoad(): void {
    this.node.on('start', this.onTouchStart, this);
    this.node.on('end', this.onTouchEnd, this);
    this.node.on('cancel', this.onTouchEnd, this);
  }
  /** For good: enabling it again does not bring the listeners back. */
  onDisable(): void {
    for (const type of ['start', 'move', 'end', 'cancel'] as const) this.node.off(type, undefined, this);
  }

  /** Without this call of the base a subclass refuses the touch: no moves follow. */
  onTouchStart(_event: TouchEvent): void {
    this.node.on('move', this.onTouchMove, this);
  }
  onTouchMove(_event: TouchEvent): void {}
  onTouchEnd(_event: TouchEvent): void {
    this.node.off('move', this.onTouchMove, this);
  }
}
