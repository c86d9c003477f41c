import { Component, type Node, type TouchEvent } from '../../engine';
import { tremor } from '../../engine/units';
import { isMereTap } from '../input/isTap';
import { sayWish, type Wish } from './nudge';

/** Says over its piece what it wants, to whoever only taps it. */
export class TapWish extends Component {
  wish: Wish = '拖一拖';
  /** What has to be moved in its place; the word stands over that. */
  tool?: Node;
  /** What must stay readable lies over the piece: the word stands below it. */
  isBelow = false;
  /** Whether the piece can get it now; without this it always can. */
  isOpen?: () => boolean;

  /** Later than the components before it, so that `isOpen` finds what the touch has left. */
  override onEnable(): void {
    this.listenTo(this.node, 'end', this.onEnd);
    this.listenTo(this.node, 'cancel', this.onEnd);
  }

  private onEnd(event: TouchEvent): void {
    // A finger that came back has moved something, and others that are down may hold what would have to move.
    if (!isMereTap(event, tremor) || event.touches.length) return;
    const piece = this.tool ?? this.node;
    if (this.isOpen?.() ?? true) sayWish(piece, this.wish, this.isBelow ? piece : undefined);
  }
}
