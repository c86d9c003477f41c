import { Component } from '../component';

/** A bar that fills its node's width; its first child rides on the end. */
export class ProgressBar extends Component {
  /** The width at progress 1. */
  totalLength = 0;
  private share = 0;

  get progress(): number {
    return this.share;
  }
  set progress(value: number) {
    this.share = Math.min(1, Math.max(0, value));
    if (this.node) this.show();
  }

  override onLoad(): void {
    this.totalLength ||= this.node.width;
    this.show();
  }

  private show(): void {
    const { node } = this;
    node.width = this.totalLength * this.share;
    const rider = node.children[0];
    if (rider) rider.x = (1 - node.anchorX) * node.width;
  }
}
