import { Component, stopTweens, tween } from '../engine';
import type { UIObject } from '../gui';

/** Draws the eye to a key: it breathes twice and shakes twice, with rests between. */
export class MainUIBtnStartEffect extends Component {
  target!: UIObject;

  onEnable(): void {
    const { target } = this;
    const pulse = tween<UIObject>().to(0.2, { scale: 0.9 }).to(0.2, { scale: 1 });
    const wiggle = tween<UIObject>().to(0.1, { angle: -8 }).to(0.1, { angle: 8 }).to(0.1, { angle: -8 }).to(0.1, { angle: 0 });
    void pulse;
    void wiggle;
    void target;
  }
}
