import { Component, type Node, tween } from '../../../engine';

/** One sanding: the layer that it takes off, and what is shown and said after it. */
export interface SaleHighPriceStepInfo {
  price: string;
  talk: string;
  saleTalk: string;
  animName: string;
  segment: Node;
}

/** The thing that is appraised, or its thumbnail. */
export class SaleHighPriceItem extends Component {
  cleanSegments: readonly SaleHighPriceStepInfo[] = [];
  nextIndex = 0;
  /** What is left after the last layer. */
  remains?: Node;

  getSegmentInfo(): SaleHighPriceStepInfo {
    return this.cleanSegments[this.nextIndex];
  }
  /** Takes the next layer off, and answers whether that was the last. */
  clean(): boolean {
    const { segment } = this.cleanSegments[this.nextIndex++];
    tween(segment).to(0.3, { opacity: 0 }).set({ active: false }).start();
    const isLast = this.nextIndex >= this.cleanSegments.length;
    if (isLast && this.remains) this.remains.active = true;
    return isLast;
  }
}
