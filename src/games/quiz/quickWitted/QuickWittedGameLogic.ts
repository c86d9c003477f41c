/*
 * Adds a winning sound, and switches physics on again on leaving, because a settled ladder
 * switches the shared physics off and may leave it so.
 */
import type { Event } from '../../../core/app/Event';
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { ReportedLogic } from '../common/scenes/ReportedLogic';
import { QWUtil } from './QWUtil';

export class QuickWittedGameLogic extends ReportedLogic {
  override onDisable(): void {
    super.onDisable();
    QWUtil.setPhysicalMgrEnable(true);
  }

  override onGameOver(event: Event<boolean>): void {
    super.onGameOver(event);
    if (event.data) PlaySoundMgr.playSound('shengli');
  }
}
