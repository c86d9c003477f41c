import { App } from '../../../../core/app/App';
import type { Event } from '../../../../core/app/Event';
import { EventDef } from '../../../../core/app/EventDef';
import { PlaySoundMgr } from '../../../../core/services/PlaySoundMgr';
import { GameLogicBase } from '../../../../flow/rules/GameLogicBase';
import { outcomeOf } from '../../../../flow/rules/LevelOutcome';

/** Ends its level when a piece announces `GameOver`. */
export class DuelLogic extends GameLogicBase {
  /** Seconds for which the end can be seen before the banner comes. */
  resultDelay = 1;
  isGameOver = false;

  override onLoad(): void {
    super.onLoad();
    this.listenTo(App.inst, EventDef.GameOver, ({ data }: Event) => {
      if (!this.isGameOver) this.onGameOver(outcomeOf(data).win);
    });
  }

  onGameOver(win: boolean): void {
    this.isGameOver = true;
    this.gameOver(win, this.resultDelay);
    if (win) PlaySoundMgr.playSound('shengli');
  }
}
