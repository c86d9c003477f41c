/*
 * Drops a node 90 units while it fades in, then squashes it and lets it spring back.
 */
import { Component, ease, tween } from '../../../engine';

/** Falls into its place whenever it is shown. */
export class DropIn extends Component {
  private restY?: number;

  override onEnable(): void {
    // Kept from the first time, since a node shown again during its fall would have a raised y.
    this.restY ??= this.node.y;
    this.node.y = this.restY + 90;
    this.node.opacity = 0;
    tween(this.node).to(0.08, { opacity: 255 }).start();
    tween(this.node)
      .to(0.18, { y: this.restY }, ease.quadIn)
      .to(0.05, { scaleY: 0.8 })
      .to(0.12, { scaleY: 1 }, ease.backOut)
      .start();
  }
}
