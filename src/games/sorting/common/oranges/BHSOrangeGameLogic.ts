/*
 * Runs an orange level between its clock and its end. Each frame moves the countdown on; when that
 * runs out, the loss is reported through the same `GameOver` event that the count of oranges uses
 * for a win.
 */
import { App } from '../../../../core/app/App';
import type { Event } from '../../../../core/app/Event';
import { EventDef } from '../../../../core/app/EventDef';
import { CountDown } from '../../../../flow/rules/CountDown';
import { LevelOutcome, outcomeOf } from '../../../../flow/rules/LevelOutcome';
import { BrainHoleSortGameLogic } from '../../../../kits/stackSort/BrainHoleSortGameLogic';
import { ripple } from '../scenery/motions';
import { BHSOGameObject } from './BHSOGameObject';

/** Oranges go into boxes until all four sides hold the same number, against the clock. */
export class BHSOrangeGameLogic extends BrainHoleSortGameLogic {
  counttDown!: CountDown;

  override onLoad(): void {
    super.onLoad();
    this.counttDown = this.node.first(CountDown)!;
    this.listenTo(App.inst, EventDef.CountDownTimeFinish, this.onCountDownTimeFinish);
  }

  override onUpdateFrameLoop(dt: number): void {
    super.onUpdateFrameLoop(dt);
    // The clock stands still once the outcome is decided, so it can't run out after a win and
    // report a loss as well.
    if (!LevelOutcome.isDecided) this.counttDown.onUpdate(dt);
  }

  override onGameOver(event: Event): void {
    super.onGameOver(event);
    if (outcomeOf(event.data).win) ripple(this.node.all(BHSOGameObject).map(({ node }) => node));
  }

  onCountDownTimeFinish(): void {
    App.inst.dispatchEventWith(EventDef.GameOver, { result: false });
  }
}
