/*
 * Plays the closing sound of a decided level: 'dui' for a win, 'cuowu' for a loss.
 */
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import type { Outcome } from '../../../flow/rules/LevelOutcome';
import { PlainGameLogic } from '../../../kits/stages/PlainGameLogic';

/** A level that its pieces end. */
export class BurnBrainGameLogicBase extends PlainGameLogic {
  protected override ended({ win }: Outcome): void {
    PlaySoundMgr.playSound(win ? 'dui' : 'cuowu');
  }
}
