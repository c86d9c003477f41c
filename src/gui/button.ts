import { ease, Node, stopTweens, type TouchEvent, tween } from '../engine';
import { type AnyShape, Com, type Shape } from './com';
import type { Definition } from './definition';
import { playClick } from './packages';

/** A key: sinks under the finger, clicks when it is released there. */
export class Button<S extends Shape = AnyShape> extends Com<S> {
  /** How far its face sinks. */
  sinks = 6;
  /** Whether it makes the click sound. */
  sounds = true;

  constructor() {
    super();
    // Title and icon lie on the face and sink with it.
    this.holder = new Node('face');
    this.node.add(this.holder);
  }

  override click(event: TouchEvent): void {
    if (this.sounds) playClick();
    if (this.grayed) this.shake();
    super.click(event);
  }

  protected override build(definition: Definition): void {
    super.build(definition);
    this.catchTouches();
  }

  protected override get wantsClick(): boolean {
    return true;
  }

  protected override press(down: boolean): void {
    super.press(down);
    this.redraw();
    stopTweens(this.holder);
    const face = tween(this.holder);
    if (down) face.to(0.06, { y: -this.sinks }).start();
    else face.to(0.16, { y: 0 }, ease.backOut).start();
  }
}
