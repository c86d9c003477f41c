/*
 * Offers two ways on after a lost attempt: back to the main page, or the same level again.
 */
import { key, page } from '../art/ui/pieces';
import { App } from '../core/App';
import { BaseUI } from '../core/BaseUI';
import { UIClass } from '../core/DecorateFunction';
import { UIDef, UIType } from '../core/UIDef';
import { com, screen } from '../gui';
import { EventDef } from './EventDef';
import { LevelSystem } from './LevelSystem';

export const content = com(
  { ...screen },
  { ...page('差一点点', 'btnBack', 'sky'), btnRestart: key('sun', '再来一次', { w: 460, h: 124, dy: 380 }) },
);

/** After a lost attempt. */
@UIClass()
export class GameFailUI extends BaseUI<typeof content> {
  constructor() {
    super(UIDef.Pack.Game, UIDef.Res.UI.GameFailUI);
  }
  onInit(): void {
    super.onInit();
    this.ui.btnBack.onClick(() => {
      this.hide();
      LevelSystem.exitGame(UIType.MainUI);
    });
    // `PauseGame` goes out before the level is asked for again, the same order as the replay
    // button in `GamingUI`. The page hides itself first, so it does not lie over the new attempt.
    this.ui.btnRestart.onClick(() => {
      App.inst.dispatchEventWith(EventDef.PauseGame);
      this.hide();
      LevelSystem.gotoSameLevel();
    });
  }
}
