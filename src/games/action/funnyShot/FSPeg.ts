import { Component, ease, stopTweens, tween } from '../../../engine';
import type { BodyShape, Contact } from '../../../engine/physics';
import { FSBullet } from './FSBullet';

/** A knob on the wall that swells when a bullet strays against it. */
export class FSPeg extends Component {
  onBeginContact(_contact: Contact, _self: BodyShape, other: BodyShape): void {
    if (!other.node.get(FSBullet)) return;
    const look = this.node.child('look')!;
    stopTweens(look);
    tween(look).set({ scale: 1.7 }).to(0.25, { scale: 1 }, ease.backOut).start();
  }
}
