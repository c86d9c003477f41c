import { App } from '../../../core/app/App';
import { Component, type Point } from '../../../engine';
import { distance } from '../../../engine/geometry';
import { DREventDef } from './DREventDef';

/** A finger that only rests on the earth, or points at it, digs no farther than this from where it came down. */
const reach = 40;

/** Starts the countdown as soon as a channel is dug: until then the player may look and think. */
export class DRTimeoutSensor extends Component {
  private isTripped = false;
  private first?: Point;

  onDug(at: Point): void {
    this.first ??= { ...at };
    if (this.isTripped || distance(at, this.first) <= reach) return;
    this.isTripped = true;
    App.inst.dispatchEventWith(DREventDef.StartCountDown);
  }
}
