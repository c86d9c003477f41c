import { Component, ease, stopTweens, tween } from '../../../engine';

/** An obstacle that wobbles when the painter runs into it. */
export class PainterSpNode extends Component {
  playAnim(): void {
    stopTweens(this.node);
    tween(this.node)
      .to(0.07, { scaleX: 1.16, scaleY: 0.84, angle: 6 })
      .to(0.3, { scaleX: 1, scaleY: 1, angle: 0 }, ease.backOut)
      .start();
  }
}
