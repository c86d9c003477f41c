/*
 * Puts a home button over a running game and, when shown, dispatches LoadLevelResSuc, the event on
 * which ChangeSceneAniUI opens once it has closed. A tap on the button hands over to
 * LevelSystem.exitGame with the main menu as target.
 */
import { hud } from '../art/ui/pieces';
import { App } from '../core/App';
import { BaseUI } from '../core/BaseUI';
import { UIClass } from '../core/DecorateFunction';
import { UIDef, UIType } from '../core/UIDef';
import { com, screen } from '../gui';
import { EventDef } from './EventDef';
import { LevelSystem } from './LevelSystem';

export const content = com({ ...screen }, { btnHome: hud('paper', 'home', '返回', { left: 24, top: 24 }) });

/** Lies over the card-merge games: the way out. */
@UIClass()
export class GamingUICoin extends BaseUI<typeof content> {
  constructor() {
    super(UIDef.Pack.Game, UIDef.Res.UI.GamingUICoin);
  }
  onInit(): void {
    super.onInit();
    this.ui.btnHome.onClick(() => LevelSystem.exitGame(UIType.MainUI));
  }
  onShown(): void {
    App.inst.dispatchEventWith(EventDef.LoadLevelResSuc);
  }
}
