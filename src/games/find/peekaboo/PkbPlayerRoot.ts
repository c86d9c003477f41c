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
    // A quick finger may have drawn somebody out again by then.
    this.listenTo(App.inst, EventDef.CountDownTimeFinish, this.showClock);
  }

  onCheckCountDown(): void {
    if (!this.isAllHidden) return;
    this.countDown.timeCount = -1;
    this.showClock();
  }

  /** At nought it tells of a loss, so it goes once all have hidden. */
  private showClock(): void {
    this.countDown.node.active = !this.isAllHidden;
  }
}
