/*
 * Each enable starts two tweens together: opacity rises from 0 while the scale springs from 94% to
 * the value just read.
 */
import { Component, ease, tween } from '../../../engine';

/** Comes in softly whenever it is shown. */
export class Appear extends Component {
  override onEnable(): void {
    const { scale } = this.node;
    this.node.opacity = 0;
    tween(this.node).to(0.2, { opacity: 255 }).start();
    tween(this.node)
      .set({ scale: 0.94 * scale })
      .to(0.26, { scale }, ease.backOut)
      .start();
  }
}
