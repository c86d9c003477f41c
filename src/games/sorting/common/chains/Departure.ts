/*
 * Clears the sorted items away after a win. When the game is over it waits a moment, then sends
 * each item's look off in the way that was set, column by column and from the last item up.
 */
import { App } from '../../../../core/app/App';
import type { Event } from '../../../../core/app/Event';
import { EventDef } from '../../../../core/app/EventDef';
import { PlaySoundMgr } from '../../../../core/services/PlaySoundMgr';
import { Component, ease, type Node, type Point, stopTweens, tween } from '../../../../engine';
import { outcomeOf } from '../../../../flow/rules/LevelOutcome';
import { holderOf, type SpiderSolitaireGameLogic } from './SpiderSolitaireGameLogic';

/** How sorted items leave: they drop and bounce away, float up, or hop off one after the other. */
export type Leaving = 'bounce' | 'rise' | 'hop';

/** The floor in front of the audience, in the level. */
const floorY = -560;
const rest = 0.35;

/** What is sorted need not hang there any longer. Only the looks go, the items stay where the rules have them. */
export class Departure extends Component {
  logic!: SpiderSolitaireGameLogic;
  way: Leaving = 'bounce';

  override onLoad(): void {
    this.listenTo(App.inst, EventDef.GameOver, this.onGameOver);
  }

  private onGameOver({ data }: Event): void {
    if (outcomeOf(data).win) this.scheduleOnce(() => this.leave(), rest);
  }

  private leave(): void {
    this.logic.sortNode.children.forEach((column, i, { length }) => {
      // The left half leaves to the left; with five columns the middle one does too, as 2 < 2.5.
      const side = i < length / 2 ? -1 : 1;
      holderOf(column)
        .children.toReversed()
        .forEach((item, k) => {
          const [look] = item.children;
          stopTweens(look);
          // The floor's height as seen from the item, because the look moves within it.
          const floor = item.toLocal(this.node.toWorld({ x: 0, y: floorY })).y;
          // The names in Leaving are the names of the methods below, so a new way needs a method
          // called the same.
          this[this.way](look, { x: side, y: floor + look.height / 2 }, 0.06 * k + 0.05 * i);
          // One sound for a column, not one for each item.
          if (!k) this.scheduleOnce(() => PlaySoundMgr.playSound(this.way === 'rise' ? 'naqi' : 'tan'), 0.1 * i + 0.2);
        });
    });
  }

  private bounce(look: Node, { x: side, y: floor }: Point, wait: number): void {
    // Time grows with the root of the depth, as in a real fall: 900 takes 30 / 62, about 0.48
    // seconds. The floor has to lie below the item, or there is no root.
    const seconds = Math.sqrt(-floor) / 62;
    tween(look)
      .delay(wait)
      .to(seconds, { y: floor }, ease.quadIn)
      .to(0.16, { y: floor + 130 }, ease.quadOut)
      .to(0.16, { y: floor }, ease.quadIn)
      .to(0.1, { y: floor + 40 }, ease.quadOut)
      .to(0.1, { y: floor }, ease.quadIn)
      .start();
    // Runs beside the first tween, which changes y alone, and starts on landing.
    tween(look)
      .delay(wait + seconds)
      .to(0.9, { x: 620 * side, angle: -500 * side })
      .start();
  }

  private rise(look: Node, { x: side }: Point, wait: number): void {
    tween(look)
      .delay(wait)
      .to(1, { y: 1300, x: 60 * side, angle: 20 * side }, ease.quadIn)
      .start();
  }

  private hop(look: Node, { x: side }: Point, wait: number): void {
    const hops = tween(look).delay(wait);
    // Five hops of 140 carry it 700 sideways and end at the height where they began.
    for (let i = 1; i <= 5; i++)
      hops.by(0.1, { x: 70 * side, y: 46 }, ease.quadOut).by(0.1, { x: 70 * side, y: -46 }, ease.quadIn);
    hops.start();
  }
}
