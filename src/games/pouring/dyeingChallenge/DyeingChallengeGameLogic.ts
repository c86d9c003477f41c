/*
 * Starts the music on loading and, once the picture is judged, ends the game after the delay for
 * winning or losing.
 */
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { ColorOrderLogic } from '../common/dyeing/ColorOrderLogic';

/** One picture, and no way back. */
export class DyeingChallengeGameLogic extends ColorOrderLogic {
  override onLoad(): void {
    super.onLoad();
    PlaySoundMgr.playMusic('bgm');
  }

  protected onJudged(isRight: boolean): void {
    this.gameOver(isRight, isRight ? this.winDelay : this.loseDelay);
  }
}
