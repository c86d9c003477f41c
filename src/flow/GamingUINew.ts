/*
 * Puts a home button and a level tip over a running game. It asks for the game background while it
 * is set up, and a tap on the button leaves through LevelSystem.exitGame.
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
  { btnBack: hud('paper', 'home', '返回', { left: 24, top: 24 }), levelTip: levelTip.at({ top: 24 }) },
);

/** Lies over the levels of endless games: the way out. */
@UIClass()
export class GamingUINew extends BaseUI<typeof content> {
  constructor() {
    super(UIDef.Pack.Game, UIDef.Res.UI.GamingUINew);
  }
  onInit(): void {
    super.onInit();
    App.inst.dispatchEventWith(EventDef.ShowGamingBg);
    this.ui.btnBack.onClick(() => LevelSystem.exitGame(UIType.MainUI));
  }
  onShown(): void {
    // ChangeSceneAniUI keeps the screen covered until it hears this event.
    App.inst.dispatchEventWith(EventDef.LoadLevelResSuc);
  }
}
