/*
 * Waits for the level's outcome on the app's events and hands its win flag to a function from the
 * scene, which can so show its ending without a component of its own.
 */
import { App } from '../../../../core/app/App';
import type { Event } from '../../../../core/app/Event';
import { EventDef } from '../../../../core/app/EventDef';
import { Component, component } from '../../../../engine';

/** Acts out the outcome that counts. */
export class Ending extends Component {
  show!: (win: boolean) => void;

  override onEnable(): void {
    this.listenTo(App.inst, EventDef.LevelOutcome, this.onOutcome);
  }

  private onOutcome({ data }: Event<{ win: boolean }>): void {
    this.show(data.win);
  }
}

export const ending = (show: Ending['show']) => component(Ending, { show });
