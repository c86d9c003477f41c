import { App } from '../../../core/app/App';
import type { Event } from '../../../core/app/Event';
import { EventDef } from '../../../core/app/EventDef';
import { Component, tween } from '../../../engine';

/** The numbers on its cells go with the win, so that the picture that has grown is seen whole. */
export class FlowerShow extends Component {
  override onEnable(): void {
    this.listenTo(App.inst, EventDef.LevelOutcome, this.onOutcome);
  }
  private onOutcome({ data }: Event<{ win: boolean }>): void {
    if (data.win) tween(this.node).delay(0.15).to(0.35, { opacity: 0 }).start();
  }
}
