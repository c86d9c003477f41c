/*
 * Ends the level on whichever comes first: the clock's end, a call to gameWin or an outcome
 * reported by a piece.
 */
import { App } from '../../../../core/app/App';
import { EventDef } from '../../../../core/app/EventDef';
import { PlaySoundMgr } from '../../../../core/services/PlaySoundMgr';
import { ERLogicBase } from './ERLogicBase';

/** Leaves all to the level's pieces: it drives no clock and blocks no input. */
export class EliminateRescueGameLogic2 extends ERLogicBase {
  override onLoad(): void {
    super.onLoad();
    this.listenTo(App.inst, EventDef.CountDownTimeFinish, this.onCountDownFinish);
    PlaySoundMgr.playMusic('bgm');
  }

  onCountDownFinish(): void {
    // All three ways pass through decide(), so a late win cannot follow a loss or the reverse.
    if (this.decide()) this.gameFail();
  }
  gameWin(): void {
    if (this.decide()) this.decided(true);
  }

  protected decided(win: boolean): void {
    if (win) PlaySoundMgr.playSound('shengli');
    this.gameOver(win, win ? this.winDelay : this.loseDelay);
  }
}
