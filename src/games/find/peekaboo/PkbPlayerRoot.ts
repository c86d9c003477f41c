import { App } from '../../../core/app/App';
import { EventDef } from '../../../core/app/EventDef';
import { Component } from '../../../engine';
import type { CountDown } from '../../../flow/rules/CountDown';
import { PkbEventDef } from './PkbEventDef';
import { PkbPlayer } from './PkbPlayer';

/** Holds the hiders, and ends the countdown once all are in place. */
export class PkbPlayerRoot extends Component {
  countDown!: CountDown;

  private get isAllHidden(): boolean {
    return this.node.all(PkbPlayer).every(({ inPos }) => inPos);
  }

  override onLoad(): void {
    this.listenTo(App.inst, PkbEventDef.CheckCountDown, this.onCheckCountDown);
    this.listenTo(App.inst, EventDef.CountDownTimeFinish, this.onTimeFinish);
  }

  onCheckCountDown(): void {
    if (this.isAllHidden) this.countDown.timeCount = -1;
  }
  /** At nought the clock tells of a loss, so it goes where all have hidden. */
  private onTimeFinish(): void {
    this.countDown.node.active = !this.isAllHidden;
  }
}
