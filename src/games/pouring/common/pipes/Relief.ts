import { Component, ease, type Figure, tween } from '../../../../engine';

/** Ice, flames or a wish: they go once the figure cheers. */
export class Relief extends Component {
  figure!: Figure;

  override update(): void {
    if (this.figure.playing() !== 'shengli') return;
    this.enabled = false;
    tween(this.node)
      .to(0.3, { opacity: 0, scale: 1.3 * this.node.scale }, ease.quadOut)
      .start();
  }
}
