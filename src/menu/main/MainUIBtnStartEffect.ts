import { assign, Component, stopTweens, tween } from '../../engine';
import type { UIObject } from '../../gui';

/** Draws the eye to a key: it breathes twice and wiggles twice, with rests between. */
export class MainUIBtnStartEffect extends Component {
  target!: UIObject;

  override onEnable(): void {
    const { target } = this;
    const pulse = () => tween(target).to(0.2, { scale: 0.9 }).to(0.2, { scale: 1 }).repeat(2);
    const wiggle = () =>
      tween(target).to(0.1, { angle: -8 }).to(0.1, { angle: 8 }).to(0.1, { angle: -8 }).to(0.1, { angle: 0 }).repeat(2);
    tween(target).then(pulse()).delay(1.5).then(wiggle()).delay(2.3).forever().start();
  }
  override onDisable(): void {
    stopTweens(this.target);
    assign(this.target, { scale: 1, angle: 0 });
  }
}
