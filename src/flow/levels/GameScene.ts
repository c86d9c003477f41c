/*
 * Loads, builds and starts the level that GamingData names. For a new folder gotoLevel fetches the
 * bundle, then the folder's resources, then the prefab; within the same folder only the prefab.
 * addLevelNode then ends the old level, builds the new one, shows the window that fits the game
 * and starts play. Loading is asynchronous, so each step compares its request number with the
 * current one before it goes on. A level that can't be loaded or built ends in leaveBrokenLevel.
 */
import { App } from '../../core/app/App';
import { EventDef } from '../../core/app/EventDef';
import { GameLogicState, GameMoudle, GamingData } from '../../core/app/GamingData';
import { LoadSystem } from '../../core/app/LoadSystem';
import { program } from '../../core/app/program';
import { Scene } from '../../core/app/Scene';
import { TimeTestSystem } from '../../core/app/TimeTestSystem';
import { GameTypeDef } from '../../core/catalogue/GameTypeDef';
import { AutoLoad } from '../../core/loading/AutoLoad';
import { LoadFGUIPackTask } from '../../core/loading/LoadFGUIPackTask';
import { bundleHolding, Res, type ResItem } from '../../core/loading/ResMgr';
import { BlockTouchUI } from '../../core/windows/BlockTouchUI';
import { SceneClass } from '../../core/windows/DecorateFunction';
import { UIDef } from '../../core/windows/UIDef';
import { UIWind } from '../../core/windows/UIWind';
import { instantiate, loadBundle, type Node, runtime, stage } from '../../engine';
import { ReportSystem } from '../../platform/ReportSystem';
import { LevelOutcome } from '../rules/LevelOutcome';
import { Tries } from '../rules/Tries';
import { LevelSystem } from './LevelSystem';
import { leaveBrokenLevel } from './leaveBrokenLevel';
import { endLevel, leaveLevel } from './leaveLevel';
import { levelSeed } from './levelSeed';

const { UI } = UIDef.Urls;
const { CoinCompose, MjongCompose } = GameTypeDef;

/** The festival lists, whose levels belong to other games. */
export const NewYearDragonGameType: readonly GameTypeDef[] = [
  GameTypeDef.NewYearDragon1,
  GameTypeDef.NewYearDragon2,
  GameTypeDef.NewYearDragon3,
  GameTypeDef.NewYearDragon4,
  GameTypeDef.NewYearDragon5,
  GameTypeDef.NewYearDragon6,
  GameTypeDef.NewYearDragon7,
];

/** Milliseconds that a player waits for a game to arrive. */
const patience = 20000;

/** The scene in which every level of every game is played. */
@SceneClass()
export class GameScene extends Scene {
  /** What the running game's folder holds; it stays loaded from level to level. */
  private gameResList: ResItem[] = [];
  /**
   * The prefab loaded last; it must be unloaded before a new address is written here.
   */
  private prefabUrl = '';
  /** Of two requests, only the later one goes on. */
  private request = 0;
  /** Bundles that did not come. */
  private readonly missed = new Set<string>();
  private waiting?: { stop(): void };

  override onLoad(): void {
    console.log('=========================== GameScene ===========================');
    this.addTask(new LoadFGUIPackTask(UIDef.Pack.Game));
  }
  override onEnter(): void {
    // No level came before, so there is no prefab to unload.
    this.gotoLevel(undefined, undefined, false);
  }
  override onExit(): void {
    // Makes every load still under way stale, so that none of them builds a level after the scene
    // has gone.
    this.request++;
    this.stopWaiting();
    endLevel();
    this.unloadAll();
    for (const window of [UI.GamingUINew, UI.GamingUI, UI.GamingUICoin]) UIWind.hide(window);
  }

  /** Starts the level that is noted in `GamingData`. The folder and prefab are those of the level before. */
  gotoLevel(oldFolder?: string, _oldPrefabId?: number, unloadOld = true): void {
    const { folder } = GamingData.curGameLevelConfig;
    console.info(GamingData.curGameLevelConfig);
    leaveLevel();
    LoadSystem.setStartLoadTime();
    const sameFolder = oldFolder === folder;
    if (unloadOld) Res.unLoadRes(this.prefabUrl);
    // The next level of the same game needs these resources again, so they go only when the folder
    // changes.
    if (!sameFolder) this.unloadGameResList();
    const request = ++this.request;
    const loadPrefab = () => {
      TimeTestSystem.recordTime('开始加载关卡预制 ==========================>');
      this.prefabUrl = this.getGameLevelPrefabUrl();
      Res.loadRes(this.prefabUrl, false, 'prefab', () => {
        if (request === this.request) this.addLevelNode(true, sameFolder);
      });
    };
    if (sameFolder) loadPrefab();
    else
      this.addGameTypeNeedRes(() => {
        if (request !== this.request) return;
        // Checked again, because another level may have been asked for while the list was loading.
        if (this.gameResList.length) Res.loadList(this.gameResList, () => request === this.request && loadPrefab());
        else loadPrefab();
      });
  }
  gotoSameLevel(): void {
    // The prefab is still loaded, so the level is built afresh at once; raising the number keeps a
    // pending load from building another on top.
    this.request++;
    this.addLevelNode(false, true);
  }
  gotoSubGameLevel(): void {
    this.gotoLevel(undefined, undefined, false);
  }

  getGameLevelPrefabUrl(
    folder = GamingData.curGameLevelConfig.folder,
    prefabId = GamingData.curGameLevelConfig.prefabId,
  ): string {
    const { bundle } = GamingData.curGameLevelConfig;
    return `${bundle || folder || 'games'}://${folder}/levels/${prefabId}`;
  }
  /**
   * Gives undefined both when the prefab isn't loaded and when building it throws; addLevelNode
   * treats the two alike.
   */
  getGameLevelPrefabNode(): Node | undefined {
    const prefab = Res.getRes(this.getGameLevelPrefabUrl(), 'prefab');
    if (!prefab) return undefined;
    // Before instantiate, so that chance used while the level is built starts from this seed.
    stage.seed(levelSeed.next());
    TimeTestSystem.recordTime('开始实例化关卡预制 ==========================>');
    try {
      const level = instantiate(prefab);
      TimeTestSystem.showPassedTime('实例化关卡预制完成 ==========================>');
      return level;
    } catch (error) {
      runtime.onError(error);
      return undefined;
    }
  }

  /** Lists what the game's folder holds. */
  addGameTypeNeedRes(next: () => void): void {
    const { bundle: named, folder } = GamingData.curGameLevelConfig;
    const bundleName = named || folder;
    // Kept from the start: the field moves on with each later request, and the comparison then
    // fails.
    const { request } = this;
    const isAwaited = () => request === this.request;
    const giveUp = () => {
      if (isAwaited()) leaveBrokenLevel('加载失败，请检查网络后再试');
    };
    // It goes on loading meanwhile, and the next try finds it there.
    let isThere = false;
    // The timer is not cancelled; once the bundle has answered, isThere makes it do nothing.
    stage.after(patience, () => isThere || giveUp(), stage.root);
    loadBundle(bundleHolding(bundleName, folder), (error, bundle) => {
      isThere = true;
      if (!bundle) {
        console.error('加载资源失败', error);
        const { curGameType, curGameLevel } = GamingData;
        // A restart is tried if the program hasn't been restarted yet, or if this bundle has
        // failed before. So in a restarted program the first failure of a bundle leads to the
        // menu, and only the next try at it restarts again.
        const mayHelp = !program.isRestarted || this.missed.has(bundleName);
        if (isAwaited() && mayHelp)
          program.restartAt(curGameType!, curGameLevel, isAwaited, () => stage.answer(giveUp));
        else giveUp();
        // Noted after the decision above, so that a failure doesn't count as its own predecessor.
        this.missed.add(bundleName);
        return;
      }
      if (!isAwaited()) return;
      const found = bundle.list(`${folder}/res`);
      this.gameResList = found.map(({ path, type }) => ({
        url: `${bundleName}://${path}`,
        type,
        isKeepInMemory: true,
      }));
      next();
    });
  }

  addLevelNode(firstShow: boolean, sameFolder: boolean): void {
    // A level may be replaced while it still waits for its parts; this stops the wait and lets
    // touches through again.
    this.stopWaiting();
    TimeTestSystem.showPassedTime('关卡预制加载完毕 ==========================>');
    // First, so that nothing which the new level sets up while it is built goes with the old one.
    endLevel();
    const level = this.getGameLevelPrefabNode();
    if (!level) {
      const { curGameType, curGameLevel, curGameLevelConfig } = GamingData;
      console.error(
        `预制加载失败！\ngameType: ${curGameType}\nlevel: ${curGameLevel}\ncfg: ${JSON.stringify(curGameLevelConfig)}`,
      );
      leaveBrokenLevel();
      return;
    }
    // Opened before the level is on the stage, so that an outcome it reports from its very start
    // counts for it and not for the level before.
    LevelOutcome.open();
    Tries.add();
    App.inst.dispatchEventWith(EventDef.AddLevelNodeToRoot, level);
    GamingData.gameState = GameLogicState.None;
    this.showDisplay(firstShow);
    App.inst.dispatchEventWith(EventDef.StartGame);
    ReportSystem.reportGameStart();
    // Parts are waited for only when a new folder brought resources; otherwise the level is ready
    // at once.
    if (sameFolder || !this.gameResList.length) this.finish();
    else this.waitForParts();
  }

  unloadGameResList(): void {
    // splice empties the list as it hands it over, so a second call unloads nothing twice.
    for (const { url } of this.gameResList.splice(0)) Res.unLoadRes(url);
  }
  unloadAll(): void {
    this.unloadGameResList();
    Res.unLoadRes(this.prefabUrl);
  }

  private showDisplay(firstShow: boolean): void {
    const kind = GamingData.curGameType!;
    if (kind === CoinCompose || kind === MjongCompose) {
      UIWind.show(UI.GamingUICoin);
      return;
    }
    const isFestival = NewYearDragonGameType.includes(kind);
    // A festival level looks like the game that it comes from.
    const owner = isFestival ? (GamingData.curGameLevelConfig.gameType ?? kind) : kind;
    // Level 8 of NewYearDragon3 carries FullBall as its gameType, so FullBall's record decides on
    // the window.
    const record = LevelSystem.getGameLevelConfigJson(owner);
    if (record?.isLoop) {
      // Neighbouring festival levels may come from games with different windows, so the other kind
      // of window is taken away first.
      if (isFestival) UIWind.hide(UI.GamingUI);
      UIWind.show(UI.GamingUINew, isFestival ? null : { oneGame: record.oneGame, back: record.back });
      return;
    }
    if (isFestival) UIWind.hide(UI.GamingUINew);
    GamingData.curGameMoudle = GameMoudle.Old;
    UIWind.show(UI.GamingUI, firstShow);
  }

  /** Parts that load themselves count from their start hooks on, so the first look comes a frame later. */
  private waitForParts(): void {
    BlockTouchUI.showUI();
    TimeTestSystem.recordTime('开始加载关卡依赖资源 =====================>');
    let frames = 0;
    this.waiting = stage.every(() => {
      // The first call returns whatever the count says, since parts may not have started loading;
      // from the second on, a count of zero ends the wait.
      if (++frames < 2 || AutoLoad.loadCount) return;
      TimeTestSystem.showPassedTime('关卡依赖资源加载完毕 =====================>');
      this.stopWaiting();
      this.finish();
    });
  }
  private stopWaiting(): void {
    // Touches are blocked only while a wait runs, so without one there is no block of this scene's
    // to lift.
    if (!this.waiting) return;
    this.waiting.stop();
    this.waiting = undefined;
    BlockTouchUI.hide();
  }
  private finish(): void {
    // Goes by the kind being played, not by the game that a festival level was borrowed from.
    const { isDefaultBgm } = LevelSystem.getGameLevelConfigJson(GamingData.curGameType!) ?? {};
    App.inst.dispatchEventWith(EventDef.GameLevelDepResLoadFinish, { isDefaultBgm });
  }
}
