import { PlaySoundMgr } from '../../../../core/PlaySoundMgr';
import { EventDef } from '../../../../flow/EventDef';
import { GameLogicBase } from '../../../../flow/GameLogicBase';
import { outcomeOf } from '../../../../flow/LevelOutcome';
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
