import { confetti } from '../../art/figures/effects';
import { App } from '../../core/app/App';
import type { Event } from '../../core/app/Event';
import { EventDef } from '../../core/app/EventDef';
import { Component, component, type Node, node } from '../../engine';
import { EffectPool, effectPool } from './EffectPool';

/** From the middle of the screen; the paper rises some 300 from there. One after the other. */
const places = [
  [-170, -330],
  [190, -280],
  [-20, -200],
  [-210, -120],
] as const;
const pause = 0.2;

/** Paper flies over the emptied board of a won stage, until its banner comes. */
class Party extends Component {
  override onEnable(): void {
    this.listenTo(App.inst, EventDef.LevelOutcome, this.onOutcome);
  }

  private onOutcome({ data }: Event<{ win: boolean }>): void {
    if (data.win) places.forEach(([x, y], i) => this.scheduleOnce(() => this.burst(x, y), pause * i));
  }
  private burst(x: number, y: number): void {
    this.node.first(EffectPool)!.play(this.node.toWorld({ x, y })).scale = 1.8;
  }
}

/** For the root of a stage, after its board. */
export const party = (): Node => node('party', {}, [component(Party), effectPool(confetti, 0.7)]);
