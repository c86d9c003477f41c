import { App } from '../../core/app/App';
import { EventDef } from '../../core/app/EventDef';
import { Scene } from '../../core/app/Scene';
import type { GameTypeDef } from '../../core/catalogue/GameTypeDef';
import { UIDef } from '../../core/windows/UIDef';
import { UIWind } from '../../core/windows/UIWind';
import { GameScene } from './GameScene';
import { LevelSystem } from './LevelSystem';
import { leaveLevel } from './leaveLevel';

const { UI } = UIDef.Urls;

/** Ends the level under a menu window that was opened from it, so that another game can begin. */
export function leaveRunningGame(): void {
  if (!(Scene.curScene instanceof GameScene)) return;
  for (const window of [UI.GamePauseUI, UI.GamingUINew, UI.GamingUICoin]) UIWind.hide(window);
  leaveLevel();
  App.inst.dispatchEventWith(EventDef.ExitGame);
  Scene.curScene.onExit();
  Scene.curScene = undefined;
}

/** From a menu into a level; `onCovered` hides that menu behind the covering. */
export function enterGame(kind: GameTypeDef, level: number, onCovered?: () => void): void {
  LevelSystem.gotoLevel(true, kind, level, () => {
    onCovered?.();
    Scene.gotoScene(GameScene);
  });
}
