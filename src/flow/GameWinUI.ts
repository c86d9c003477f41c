/*
 * Follows a won level with a fanfare and a report of the game's end, then leads back to the main
 * page or on to the next level. Sound and report belong to `onShown`, so they come with each
 * showing and not just with the first.
 */
import { key, page } from '../art/ui/pieces';
import { BaseUI } from '../core/BaseUI';
import { UIClass } from '../core/DecorateFunction';
import { ResDef } from '../core/ResDef';
import { SoundMgr } from '../core/SoundMgr';
import { UIDef, UIType } from '../core/UIDef';
import { com, screen } from '../gui';
import { ReportSystem } from '../platform/ReportSystem';
import { LevelSystem } from './LevelSystem';

export const content = com(
  { ...screen },
  { ...page('过关啦', 'btnBack'), btnNext: key('sun', '下一关', { w: 460, h: 124, dy: 380 }) },
);

/** After a won level of the single-stage games. */
@UIClass()
export class GameWinUI extends BaseUI<typeof content> {
  constructor() {
    super(UIDef.Pack.Game, UIDef.Res.UI.GameWinUI);
  }
  onInit(): void {
    super.onInit();
    this.ui.btnBack.onClick(() => {
      this.hide();
      LevelSystem.exitGame(UIType.MainUI);
    });
    // Hiding is handed over as a callback, so the page stays up until `LevelSystem` calls it.
    this.ui.btnNext.onClick(() => LevelSystem.gotoNextLevel(() => this.hide()));
  }
  onShown(): void {
    SoundMgr.playSound(ResDef.soundRes.effect.victory);
    ReportSystem.reportGameEnd();
  }
}
