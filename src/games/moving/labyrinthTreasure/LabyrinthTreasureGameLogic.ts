import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { PlainGameLogic } from '../../../kits/stages/PlainGameLogic';

/** The arm says when the treasure is out. Nothing loses. */
export class LabyrinthTreasureGameLogic extends PlainGameLogic {
  override onStartGame(): void {
    super.onStartGame();
    PlaySoundMgr.playMusic('bgm');
  }
}
