import { App } from '../../../core/App';
import { PlaySoundMgr } from '../../../core/PlaySoundMgr';
import { EventDef } from '../../../flow/EventDef';
import { GameLogicBase } from '../../../flow/GameLogicBase';

/** Ends the stage when its board is empty. */
export class EliminateBlocksGameLogic extends GameLogicBase {
  onLoad(): void {
    super.onLoad();
    App.inst.on(EventDef.GameOver, this.onGameOver, this);
  }
  onDisable(): void {
    super.onDisable();
    App.inst.off(EventDef.GameOver, this.onGameOver, this);
  }

  onStartGame(): void {
    super.onStartGame();
    PlaySoundMgr.playMusic('bgm');
  }
  onGameOver(): void {
    App.inst.dispatchEventWith(EventDef.SubGameOver);
  }
}
