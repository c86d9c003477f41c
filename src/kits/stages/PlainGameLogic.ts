import { App } from '../../core/app/App';
import type { Event } from '../../core/app/Event';
import { EventDef } from '../../core/app/EventDef';
import { GameLogicBase } from '../../flow/rules/GameLogicBase';
import { LevelOutcome, type Outcome, outcomeOf } from '../../flow/rules/LevelOutcome';

/** The rules of a level that ends when one of its pieces says so, with `EventDef.GameOver`. */
export class PlainGameLogic extends GameLogicBase {
  override onLoad(): void {
    super.onLoad();
    this.listenTo(App.inst, EventDef.GameOver, this.onOutcome);
  }

  /** Only the first outcome counts. */
  finish(outcome: Outcome): void {
    if (!LevelOutcome.pass(outcome.win)) return;
    const { win, delay = win ? this.winDelay : this.loseDelay } = outcome;
    this.stopSchedule();
    this.ended(outcome);
    this.gameOver(win, delay);
  }
  /** What a game shows until the banner comes. */
  protected ended(_outcome: Outcome): void {}

  private onOutcome({ data }: Event): void {
    this.finish(outcomeOf(data));
  }
}
