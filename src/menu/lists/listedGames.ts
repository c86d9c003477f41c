import { GameMoudle, GamingData } from '../../core/app/GamingData';
import { Scene } from '../../core/app/Scene';
import type { GameTypeDef } from '../../core/catalogue/GameTypeDef';
import { getGameLevelConfigJson, hasLevel } from '../../core/catalogue/levelLookup';
import { StorageData } from '../../core/save/StorageData';
import { UIDef, UIType } from '../../core/windows/UIDef';
import { UIWind } from '../../core/windows/UIWind';
import { enterGame, leaveRunningGame } from '../../flow/levels/enterGame';
import { GameScene } from '../../flow/levels/GameScene';
import { LevelSystem } from '../../flow/levels/LevelSystem';
import type { Com, Text } from '../../gui';
import { QuonSDKMgr } from '../../platform/QuonSDKMgr';

const { UI } = UIDef.Urls;

/** The pages of a row's start key. */
export enum StartKey {
  Open = 0,
  Locked = 1,
}

/** How many levels there are to win: some places of the festivals have none. */
function levelCount(kind: GameTypeDef): number {
  const places = Array.from({ length: LevelSystem.getLevelTotalCount(kind) }, (_, i) => i + 1);
  return places.filter((level) => hasLevel(level, kind)).length;
}

/** How far the player has come in a game. */
export function progressOf(kind: GameTypeDef): string {
  const won = StorageData.getWonLevelCount(kind);
  const count = levelCount(kind);
  if (!won) return '新游戏';
  if (won >= count) return `${count} 关全部通过`;
  if (getGameLevelConfigJson(kind)?.isLoop) return `玩到第 ${StorageData.getGameTypeCurLevel(kind)} 关`;
  return `已过 ${won} / ${count} 关`;
}

/** Sets the look of a row's key and what is said below the game's name. */
export function showStartKey(
  { btnStart, note }: { btnStart: Com; note: Text },
  kind: GameTypeDef,
  isOpen: boolean,
): void {
  btnStart.page = isOpen ? StartKey.Open : StartKey.Locked;
  note.text = progressOf(kind);
}

/** From a menu, also one that lies over a running level, into a level. A place without one changes nothing. */
export function switchGame(kind: GameTypeDef, level: number, onCovered: () => void): void {
  if (hasLevel(level, kind)) leaveRunningGame();
  enterGame(kind, level, () => {
    onCovered();
    UIWind.hide(UI.MainUI);
  });
}

/** Starts a game from its row in `window`; one that is still locked costs a video, which opens it for good. */
export function startListedGame(kind: GameTypeDef, level: number, isLocked: boolean, window: UIWind): void {
  GamingData.curGameMoudle = GameMoudle.Normal;
  const start = () => switchGame(kind, level, () => window.hide());
  if (!isLocked) {
    start();
    return;
  }
  const unlock = () => {
    StorageData.setGameTypeUnlock(kind);
    if (window.isShowing) start();
  };
  QuonSDKMgr.showVideo(unlock, undefined, '解锁玩法');
}

/** Back to the main menu. A level that still runs below ends with it. */
export function showMainMenu(): void {
  if (!(Scene.curScene instanceof GameScene)) {
    // Who came from the start panel finds it as it was; showing the menu anew would begin with the title page.
    if (!UIWind.get(UI.MainUI)?.isShowing) UIWind.show(UI.MainUI);
    return;
  }
  for (const window of [UI.GamePauseUI, UI.GamingUINew, UI.GamingUICoin]) UIWind.hide(window);
  LevelSystem.exitGame(UIType.MainUI);
}
