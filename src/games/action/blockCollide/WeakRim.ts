import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { Component, tween } from '../../../engine';
import type { BodyShape, Contact } from '../../../engine/physics';
import { IronShow } from './IronShow';

/** The seesaw's rim holds a friend, but breaks off under the heavy ball: nothing may come to rest behind that. */
export class WeakRim extends Component {
  rim!: BodyShape;

  onBeginContact(_contact: Contact, self: BodyShape, other: BodyShape): void {
    if (self !== this.rim || !this.rim.enabled || !other.node.get(IronShow)) return;
    // A body can't lose a shape during its contacts.
    this.scheduleOnce(() => {
      this.rim.enabled = false;
      PlaySoundMgr.playSound('pengzhuang');
      tween(this.node.child('rim')!).by(0.4, { x: 120, y: -90, angle: -200, opacity: -255 }).start();
    });
  }
}
