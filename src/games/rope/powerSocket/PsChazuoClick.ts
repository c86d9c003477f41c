/*
 * Counts taps on its node; a tap that completes no double only wobbles the back and shows a hint.
 * The double tap mirrors the cable's anchor and swaps hideNode for showNode.
 */
import { Component, ease, type Node, type TouchEvent, tween } from '../../../engine';
import type { RopeJoint } from '../../../engine/physics';
import { TapCounter } from '../../../kits/input/TapCounter';
import { sayWish } from '../../../kits/screen/nudge';

/** A double tap turns a socket over, once; its cable then leaves it on the other side. */
export class PsChazuoClick extends Component {
  showNode!: Node;
  hideNode!: Node;
  lastPoint!: RopeJoint;
  private readonly taps = new TapCounter();

  override onLoad(): void {
    this.node.on('end', this.onTouchEnd, this);
  }

  private onTouchEnd(event: TouchEvent): void {
    const { lastPoint, showNode, hideNode } = this;
    if (!this.taps.tap(event)) {
      tween(hideNode).to(0.06, { angle: 4 }).to(0.1, { angle: 0 }).start();
      sayWish(this.node, '双击');
      return;
    }
    // Without this a further double tap would mirror the anchor back.
    this.node.off('end', this.onTouchEnd, this);
    // The anchor is an offset from the socket's own place, so x 80 becomes -80 at the same height.
    lastPoint.otherAnchor = { x: -lastPoint.otherAnchor.x, y: lastPoint.otherAnchor.y };
    lastPoint.apply();
    showNode.active = true;
    hideNode.active = false;
    tween(showNode).set({ scaleX: 0 }).to(0.25, { scaleX: 1 }, ease.backOut).start();
  }
}
