/*
 * Plays the winning sound if the event's data is truthy, then passes every ending on to
 * ReportedLogic.
 */
import type { Event } from '../../../core/app/Event';
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { ReportedLogic } from '../common/scenes/ReportedLogic';

export class ActionGameGameLogic extends ReportedLogic {
  override onGameOver(event: Event<boolean | 0>): void {
    if (event.data) PlaySoundMgr.playSound('shengli');
    super.onGameOver(event);
  }
}
