/*
 * Keeps the count of cars still needed and decides the level: a win as the count reaches 0, or a
 * loss if time runs out before that.
 */
import { App } from '../../../core/app/App';
import { EventDef } from '../../../core/app/EventDef';
import { Component, Label } from '../../../engine';
import { ResponseCEventDef } from './ResponseCEventDef';

/** Counts the cars that still have to cross, at the "%d" of its label. */
export class ResponseCTip extends Component {
  targetNum = 1;
  remaining = 0;
  private pattern = '';

  override onLoad(): void {
    this.remaining = this.targetNum;
    // The text is kept because show overwrites it, and the "%d" would be gone after the first
    // time.
    this.pattern = this.node.get(Label)!.text;
    this.show();
    this.listenTo(App.inst, ResponseCEventDef.CarCrossTerminal, this.onCarCrossTerminal);
    this.listenTo(App.inst, EventDef.CountDownTimeFinish, this.judge);
  }

  private onCarCrossTerminal(): void {
    this.remaining--;
    this.show();
    if (this.remaining === 0) this.judge();
  }
  private judge(): void {
    App.inst.dispatchEventWith(EventDef.GameOver, this.remaining === 0);
  }
  private show(): void {
    this.node.get(Label)!.text = this.pattern.replace('%d', `${this.remaining}`);
  }
}
