import { Component, type Node, tween } from '../../../engine';

/** One sanding: the layer that it takes off, and what is shown and said after it. */
export interface SaleHighPriceStepInfo {
  price: string;
  talk: string;
  saleTalk: string;
  animName: string;
  segment: Node;
  /** Hidden until this step, since it would show round the layers above it. */
  uncovers?: Node;
}

/** The thing that is appraised, or its thumbnail. */
export class SaleHighPriceItem extends Component {
  cleanSegments: readonly SaleHighPriceStepInfo[] = [];
  nextIndex = 0;

  getSegmentInfo(): SaleHighPriceStepInfo {
    return this.cleanSegments[this.nextIndex];
  }
  /** Takes the next layer off, and answers whether that was the last. */
  clean(): boolean {
    const { segment, uncovers } = this.cleanSegments[this.nextIndex++];
    tween(segment).to(0.3, { opacity: 0 }).set({ active: false }).start();
    if (uncovers) uncovers.active = true;
    return this.nextIndex >= this.cleanSegments.length;
  }
}
