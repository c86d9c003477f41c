import { PlaySoundMgr } from '../../../../core/services/PlaySoundMgr';
import { PlainGameLogic } from '../../../../kits/stages/PlainGameLogic';

/** A level with a pile; it can only be won. */
export class ObserveChallengeGameLogic extends PlainGameLogic {
  override onStartGame(): void {
    super.onStartGame();
    PlaySoundMgr.playMusic('bgm');
  }

  protected override ended(): void {
    PlaySoundMgr.playSound('shengli');
  }
}
