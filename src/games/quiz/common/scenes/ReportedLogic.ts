import { App } from '../../../../core/app/App';
import type { Event } from '../../../../core/app/Event';
import { EventDef } from '../../../../core/app/EventDef';
import { GameLogicBase } from '../../../../flow/rules/GameLogicBase';
import { LevelOutcome } from '../../../../flow/rules/LevelOutcome';

/** The logic of levels whose pieces report how they end. */
export class ReportedLogic extends GameLogicBase {
  override onLoad(): void {
    super.onLoad();
    this.listenTo(App.inst, EventDef.GameOver, this.onGameOver);
  }

  onGameOver({ data }: Event<boolean | 0>): void {
    this.finish(Boolean(data));
  }
  protected finish(win: boolean): void {
    this.gameOver(win, win ? this.winDelay : this.loseDelay);
  }
}

/** Nobody hears of what pieces still do after the end: a ladder that rolls about, a helper that is dropped late. */
export function report(win: boolean | 0): void {
  if (!LevelOutcome.isDecided) App.inst.dispatchEventWith(EventDef.GameOver, win);
}
