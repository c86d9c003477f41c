import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { MainUIUtils } from '../../../flow/levels/MainUIUtils';
import { EventDef } from '../../../flow/rules/EventDef';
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
