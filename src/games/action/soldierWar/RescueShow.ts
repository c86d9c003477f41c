import { App } from '../../../core/app/App';
import type { Event } from '../../../core/app/Event';
import { EventDef } from '../../../core/app/EventDef';
import { Component, ease, type Node, tween } from '../../../engine';

/** The bars before the princess: when the last foe is beaten they go up, and she comes out. */
export class RescueShow extends Component {
  captive!: Node;

  override onLoad(): void {
    this.listenTo(App.inst, EventDef.LevelOutcome, this.react);
  }

  private react({ data }: Event<{ win: boolean }>): void {
    if (!data.win) return;
    tween(this.node).to(0.35, { scaleY: 0.04 }, ease.quadIn).start();
    tween(this.captive).delay(0.3).by(0.4, { y: -34, scale: 0.25 }, ease.quadOut).start();
  }
}
