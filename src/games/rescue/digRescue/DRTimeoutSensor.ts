import { App } from '../../../core/app/App';
import { Component } from '../../../engine';
import { DREventDef } from './DREventDef';

/** Starts the countdown with the first earth that is dug: until then the player may look and think. */
export class DRTimeoutSensor extends Component {
  private isTripped = false;

  onDug(): void {
    if (this.isTripped) return;
    this.isTripped = true;
    App.inst.dispatchEventWith(DREventDef.StartCountDown);
  }
}
