import { PlaySoundMgr } from '../../../../core/services/PlaySoundMgr';
import { EventDef } from '../../../../flow/rules/EventDef';
import { GameLogicBase } from '../../../../flow/rules/GameLogicBase';
import { outcomeOf } from '../../../../flow/rules/LevelOutcome';
import { Ears } from './Ears';

/** Ends its level when a piece announces `GameOver`. */
export class DuelLogic extends GameLogicBase {
  /** Seconds for which the end can be seen before the banner comes. */
  resultDelay = 1;
  isGameOver = false;
  protected readonly ears = new Ears();

  onLoad(): void {
    super.onLoad();
    this.ears.on(EventDef.GameOver, (data) => {
      if (!this.isGameOver) this.onGameOver(outcomeOf(data).win);
    });
  }
  onDisable(): void {
    super.onDisable();
    this.ears.close();
  }

  onGameOver(win: boolean): void {
    this.isGameOver = true;
    this.gameOver(win, this.resultDelay);
    if (win) PlaySoundMgr.playSound('shengli');
  }
}
