import { Component } from '../../../../engine';

/** One segment of a rope's chain. */
export class RopeLink extends Component {
  /** Counts from 1 at the upper end. */
  ropeCutIndex = -1;

  setRopeCutIndex(index: number): void {
    this.ropeCutIndex = index;
  }
  /** Its joints go with it, so the chain parts here at once. */
  brokenRopeCut(): void {
    this.node.destroy();
  }
}
