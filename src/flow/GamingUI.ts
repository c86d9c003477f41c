/*
 * Puts the exit, the replay button and the level's tip over a running level. Being shown also
 * serves as the signal that the level is ready.
 */
import { hud, levelTip } from '../art/ui/pieces';
import { App } from '../core/App';
import { BaseUI } from '../core/BaseUI';
import { UIClass } from '../core/DecorateFunction';
import { UIDef, UIType } from '../core/UIDef';
import { com, screen } from '../gui';
import { EventDef } from './EventDef';
import { LevelSystem } from './LevelSystem';

export const content = com(
  { ...screen },
  {
    btnExit: hud('paper', 'home', '返回', { left: 24, top: 24 }),
    btnReplay: hud('paper', 'restart', '重玩', { right: 24, top: 24 }),
    levelTip: levelTip.at({ top: 24 }),
  },
);

/** Lies over a running level: the way out and the restart. */
@UIClass()
export class GamingUI extends BaseUI<typeof content> {
  constructor() {
    super(UIDef.Pack.Game, UIDef.Res.UI.GamingUI);
  }
  onInit(): void {
    super.onInit();
    App.inst.dispatchEventWith(EventDef.ShowGamingBg);
    // Leads to the level selection, whereas the win and fail pages lead to the main page.
    this.ui.btnExit.onClick(() => LevelSystem.exitGame(UIType.LevelSelectUI));
    this.ui.btnReplay.onClick(() => {
      App.inst.dispatchEventWith(EventDef.PauseGame);
      LevelSystem.gotoSameLevel();
    });
  }
  /**
   * `ChangeSceneAniUI` waits for this event to open its cover; without it the screen would stay
   * covered.
   */
  onShown(): void {
    App.inst.dispatchEventWith(EventDef.LoadLevelResSuc);
  }
}
