import { PlaySoundMgr } from '../../../core/PlaySoundMgr';
import { EventDef } from '../../../flow/EventDef';
import { MainUIUtils } from '../../../flow/MainUIUtils';
import { announce, DuelPiece } from '../common/turns/Ears';

/** Turns the end of a duel into the end of its stage. */
export class AIChallengeGameLogic extends DuelPiece {
  onLoad(): void {
    this.ears.on<boolean>(EventDef.GameOver, (win) => {
      if (win) {
        PlaySoundMgr.playSound('shengli');
        announce(EventDef.SubGameOver);
      } else MainUIUtils.showGameFail(1);
    });
  }
}
