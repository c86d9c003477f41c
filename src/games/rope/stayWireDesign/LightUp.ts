import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { Component, tween } from '../../../engine';
import type { Actor } from '../../../kits/actors/Actor';

/** The finished sign, dark until the wire is right. */
export class LightUp extends Component {
  customer!: Actor;

  show(): void {
    PlaySoundMgr.playSound('dui');
    this.customer.play('shengli');
    tween(this.node).to(0.1, { opacity: 200 }).to(0.1, { opacity: 70 }).to(0.25, { opacity: 255 }).start();
  }
}
