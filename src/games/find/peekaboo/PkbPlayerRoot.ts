import { App } from '../../../core/app/App';
import { Component } from '../../../engine';
import type { CountDown } from '../../../flow/rules/CountDown';
import { PkbEventDef } from './PkbEventDef';
import { PkbPlayer } from './PkbPlayer';

/** Holds the hiders, and ends the countdown once all are in place. */
export class PkbPlayerRoot extends Component {
  countDown!: CountDown;

  override onLoad(): void {
    this.listenTo(App.inst, PkbEventDef.CheckCountDown, this.onCheckCountDown);
  }

  onCheckCountDown(): void {
    if (this.node.all(PkbPlayer).every(({ inPos }) => inPos)) this.countDown.timeCount = -1;
  }
}
