import { App } from '../../../core/app/App';
import { Component } from '../../../engine';
import type { CountDown } from '../../../flow/rules/CountDown';
import { PkbEventDef } from './PkbEventDef';
import { PkbPlayer } from './PkbPlayer';

/** Holds the hiders, and ends the countdown once all are in place. */
export class PkbPlayerRoot extends Component {
  countDown!: CountDown;

  onLoad(): void {
    App.inst.on(PkbEventDef.CheckCountDown, this.onCheckCountDown, this);
  }
  onDisable(): void {
    App.inst.off(PkbEventDef.CheckCountDown, this.onCheckCountDown, this);
  }

  onCheckCountDown(): void {
    if (this.node.all(PkbPlayer).every(({ inPos }) => inPos)) this.countDown.timeCount = -1;
  }
}
