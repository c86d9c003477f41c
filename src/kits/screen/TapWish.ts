import { Component, type TouchEvent } from '../../engine';
import { isTap } from '../input/isTap';
import { sayWish, type Wish } from './nudge';

/** Says over its piece what it wants, to whoever only taps it. */
export class TapWish extends Component {
  wish: Wish = '拖一拖';
  /** Whether the piece can get it now; without this it always can. */
  isOpen?: () => boolean;
  /** Since a finger came down last, none on the piece has gone anywhere: who drags it with another needs no word. */
  private isStill = false;

  /** Later than the components before it, so that `isOpen` finds what the touch has left. */
  override onEnable(): void {
    this.listenTo(this.node, 'start', this.onStart);
    this.listenTo(this.node, 'move', this.onMove);
    this.listenTo(this.node, 'end', this.onEnd);
    this.listenTo(this.node, 'cancel', this.onEnd);
  }

  private onStart(): void {
    this.isStill = true;
  }
  /** A finger that comes back has moved something. */
  private onMove(event: TouchEvent): void {
    this.isStill &&= isTap(event);
  }
  private onEnd(event: TouchEvent): void {
    // Others that are down may hold what would have to move.
    if (!this.isStill || !isTap(event) || event.touches.length) return;
    if (this.isOpen?.() ?? true) sayWish(this.node, this.wish);
  }
}
