/*
 * Turns the grid's `GameOver` into `SubGameOver` and starts the music with the game. The event's
 * data is not read, as the grid sends it only for an empty board.
 */
import { App } from '../../../core/app/App';
import { EventDef } from '../../../core/app/EventDef';
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { GameLogicBase } from '../../../flow/rules/GameLogicBase';

/** Ends the stage when its board is empty. */
export class EliminateBlocksGameLogic extends GameLogicBase {
  override onLoad(): void {
    super.onLoad();
    this.listenTo(App.inst, EventDef.GameOver, this.onGameOver);
  }

  override onStartGame(): void {
    super.onStartGame();
    PlaySoundMgr.playMusic('bgm');
  }
  onGameOver(): void {
    App.inst.dispatchEventWith(EventDef.SubGameOver);
  }
}
