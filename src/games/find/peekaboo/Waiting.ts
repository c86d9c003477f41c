import { App } from '../../../core/app/App';
import { EventDef } from '../../../core/app/EventDef';
import { tween } from '../../../engine';
import { Actor } from '../../../kits/actors/Actor';

/** The seeker as it waits in front: when time is up it dashes off to the side from which its walk begins. */
export class Waiting extends Actor {
  override onLoad(): void {
    super.onLoad();
    this.listenTo(App.inst, EventDef.CountDownTimeFinish, this.dashOff);
  }

  private dashOff(): void {
    this.face(-1);
    this.play('yidong');
    tween(this.node).to(0.45, { x: -620 }).start();
  }
}
