import { App } from '../../core/app/App';
import { EventDef } from '../../core/app/EventDef';
import { GamePro, GamingData } from '../../core/app/GamingData';
import { Scene } from '../../core/app/Scene';
import { GameHardAddConfig, type HardGame } from '../../core/catalogue/GameHardAddConfig.json';
import type { GameTypeDef } from '../../core/catalogue/GameTypeDef';
import {
  type FoundLevel,
  findLevel,
  getGameLevelConfigByPrefabId,
  getGameLevelConfigJson,
  getLevelTotalCount,
  hasLevel,
  levelAfter,
} from '../../core/catalogue/levelLookup';
import { MainGameConfig } from '../../core/catalogue/MainGameConfig.json';
import { MainUIGameConfigJson } from '../../core/catalogue/MainUIGameConfig.json';
import { StorageData } from '../../core/save/StorageData';
import { CommonTipSystem } from '../../core/services/CommonTipSystem';
import { UIDef, UIType } from '../../core/windows/UIDef';
import { UIWind } from '../../core/windows/UIWind';
import { GameScene } from './GameScene';
import { LevelRoot } from './LevelRoot';
import { leaveLevel } from './leaveLevel';
import { MainScene } from './MainScene';

export { GameLevelState } from '../../core/catalogue/GameLevelState';

/** Who has left the game meanwhile stays where he is; a covering over that place opens. */
function inGame(change: (scene: GameScene) => void): void {
  if (Scene.curScene instanceof GameScene) change(Scene.curScene);
  else App.inst.dispatchEventWith(EventDef.LoadLevelResSuc);
}

/** The ways between levels, and from a level back to the menus. */
export class LevelSystem {
  static readonly getGameLevelConfigJson = getGameLevelConfigJson;
  static readonly getGameLevelConfigByPrefabId = getGameLevelConfigByPrefabId;
  static readonly getLevelTotalCount = getLevelTotalCount;

  static getGameLevelConfig(level = GamingData.curGameLevel, kind = GamingData.curGameType): FoundLevel | undefined {
    return kind === undefined ? undefined : findLevel(level, kind);
  }

  /**
   * With `enter`, the covering closes over the screen and `callback` runs behind it. Without, it runs at once and the
   * level stays the same.
   */
  static gotoLevel(
    enter: boolean,
    kind: GameTypeDef | null | undefined,
    level: number | null | undefined,
    callback: () => void,
  ): void {
    if (!enter) {
      GamingData.curGamePro = GamePro.level1;
      callback();
      return;
    }
    console.log('=========================== gotoLevel ===========================');
    const nextKind = kind ?? GamingData.curGameType;
    const nextLevel = level ?? GamingData.curGameLevel;
    const found = LevelSystem.getGameLevelConfig(nextLevel, nextKind);
    if (!found) {
      CommonTipSystem.showCommonTip('没有此关');
      return;
    }
    leaveLevel();
    GamingData.curGameType = nextKind;
    GamingData.curGameLevel = nextLevel;
    GamingData.curGamePro = GamePro.level1;
    GamingData.curGameLevelConfig = found.levelCfg;
    const gameType = found.realGameType;
    UIWind.show(UIDef.Urls.UI.ChangeSceneAniUI, {
      gameType,
      gameName: LevelSystem.titleOf(gameType),
      callback,
    });
  }

  /** Places without a level are passed over; after the last one comes the menu. */
  static gotoNextLevel(callback?: () => void): void {
    callback?.();
    GamingData.curGamePro = GamePro.level1;
    const { folder, prefabId } = GamingData.curGameLevelConfig;
    const next = LevelSystem.nextLevel();
    if (next === undefined) LevelSystem.gotoMainScene(UIType.MainUI);
    else LevelSystem.gotoLevel(true, null, next, () => inGame((scene) => scene.gotoLevel(folder, prefabId)));
  }
  /** A level that was left doesn't begin again: the way to another place is under way. */
  static gotoSameLevel(): void {
    if (LevelRoot.isLeft) return;
    LevelSystem.gotoLevel(false, null, null, () => inGame((scene) => scene.gotoSameLevel()));
  }
  static gotoSubGameSameLevel(): void {
    if (LevelRoot.isLeft) return;
    LevelSystem.gotoLevel(false, null, null, () => inGame((scene) => scene.gotoSubGameLevel()));
  }
  /** Only notes the level. */
  static gotoSubGameLevel(kind?: GameTypeDef | null, level?: number | null): void {
    GamingData.curGameType = kind ?? GamingData.curGameType;
    GamingData.curGameLevel = level ?? GamingData.curGameLevel;
    const found = LevelSystem.getGameLevelConfig();
    if (found) GamingData.curGameLevelConfig = found.levelCfg;
  }

  static exitGame(uiType: UIType): void {
    leaveLevel();
    App.inst.dispatchEventWith(EventDef.ExitGame);
    MainScene.goToMe({ uiType });
  }
  static gotoMainScene(uiType: UIType): void {
    LevelSystem.exitGame(uiType);
  }

  static haveNextLevel(): boolean {
    const kind = GamingData.curGameType;
    return kind !== undefined && levelAfter(kind, GamingData.curGameLevel) !== undefined;
  }

  /** A game's name in the menus; what none of them lists goes by the main line's. */
  static getGameTypeCNName(kind?: GameTypeDef | null): string {
    if (kind === undefined || kind === null) return '大厅';
    return (
      MainUIGameConfigJson.List.find(({ gameType }) => gameType === kind)?.name ||
      MainGameConfig.find(({ GameType }) => GameType === kind)?.GameName ||
      LevelSystem.getHardCfg(kind)?.GameName ||
      '主线关卡'
    );
  }
  /** What players read: also games that no menu lists have a title of their own. */
  static titleOf(kind?: GameTypeDef | null): string {
    return (kind && getGameLevelConfigJson(kind)?.title) || LevelSystem.getGameTypeCNName(kind);
  }
  static getHardCfg(kind: GameTypeDef): HardGame | undefined {
    return GameHardAddConfig.find(({ GameType }) => GameType === kind);
  }

  /** The place that a list of levels scrolls to, counted from 0: one behind the next level to win, so that both are in sight. */
  static getGameTypeFirstUnlockLevelIndex(kind: GameTypeDef): number {
    const states = StorageData.levelMsgMap[kind] ?? [];
    const count = getLevelTotalCount(kind);
    if (states.length < 2) return 0;
    for (let level = 1; level <= count; level++)
      if (states[level] !== true && hasLevel(level, kind)) return Math.min(level, count - 1);
    return 0;
  }

  /** An endless game goes on where its save says. */
  private static nextLevel(): number | undefined {
    const kind = GamingData.curGameType!;
    const isLoop = getGameLevelConfigJson(kind)?.isLoop;
    return isLoop ? StorageData.getGameTypeCurLevel(kind) : levelAfter(kind, GamingData.curGameLevel);
  }
}
