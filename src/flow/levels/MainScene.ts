/*
 * Opens the menu window that the caller names by `uiType`, unless the page's query asks for a
 * level. Entering hands the opening of the window to `autoEnter` as a callback, which runs on
 * every path but the one that starts a level. That path goes through `LevelSystem.gotoLevel` and
 * on to GameScene.
 */
import { getQueryString } from '../../core/app/pageAddress';
import { Scene } from '../../core/app/Scene';
import { hasLevel } from '../../core/catalogue/levelLookup';
import { ResDef } from '../../core/loading/ResDef';
import { CommonTipSystem } from '../../core/services/CommonTipSystem';
import { SoundMgr } from '../../core/services/SoundMgr';
import { SceneClass } from '../../core/windows/DecorateFunction';
import { UIDef, UIType } from '../../core/windows/UIDef';
import { UIWind } from '../../core/windows/UIWind';
import { stage } from '../../engine';
import { Platform } from '../../platform/Platform';
import { GameScene } from './GameScene';
import { LevelSystem } from './LevelSystem';

interface MainSceneData {
  /** The window to open with. */
  uiType: UIType;
}

const { UI } = UIDef.Urls;
/**
 * A `UIType` without an entry here opens nothing and only logs an error.
 */
const windows: Readonly<Record<number, string>> = {
  [UIType.MainUI]: UI.MainUI,
  [UIType.LevelSelectUI]: UI.LevelSelectUI,
  [UIType.MainLevelSelectUI]: UI.MainLevelSelectUI,
  [UIType.DailyChallengeMtUI]: UI.DailyChallengeMtUI,
};

/** The menus. Once in a run, the page's address may lead straight into a level. */
@SceneClass()
export class MainScene extends Scene {
  private isAutoEntered = false;

  static goToMe(data: MainSceneData, onDone?: () => void, onProgress?: (share: number) => void): void {
    Scene.gotoScene(MainScene, data, onDone, onProgress);
  }

  override onEnter(data: MainSceneData): void {
    this.autoEnter(() => this.showUIByType(data.uiType));
    SoundMgr.playMusic(ResDef.soundRes.music.groundbgm);
  }

  showUIByType(uiType: UIType): void {
    const url = windows[uiType];
    // The screen that the player comes from stays until the menu is painted.
    if (url) UIWind.show(url, null, () => stage.bring(UIWind.get(url)!.node, 'instead'));
    else console.error('没有找到UI', uiType);
  }

  /** Runs the callback unless a level was started. */
  autoEnter(callback: () => void): void {
    if (this.isAutoEntered || Platform.isMiniPlatform()) {
      callback();
      return;
    }
    const [type, level] = ['type', 'level'].map((name) => getQueryString(name));
    console.log('查看玩法类型和关卡', type, level);
    if (type === null && level === null) {
      callback();
      return;
    }
    // A missing or empty value passes, since `Number` turns both into 0: with `type=3` alone,
    // `hasLevel` is asked for level 0. The index found, 0 for the type and 1 for the level, also
    // picks the message.
    const wrong = [type, level].findIndex((text) => Number.isNaN(Number(text)));
    if (wrong >= 0) {
      callback();
      console.log(['输入玩法类型有误', '输入关卡有误'][wrong]);
      return;
    }
    const [kind, number] = [Number(type), Number(level)];
    // Asked before `gotoLevel`, which for an unknown level shows the tip but never runs its
    // callback, so no menu would open.
    if (!hasLevel(number, kind)) {
      callback();
      CommonTipSystem.showCommonTip('没有此关');
      return;
    }
    // Set before the level starts, so that a later entry of this scene object shows the menu.
    this.isAutoEntered = true;
    LevelSystem.gotoLevel(true, kind, number, () => {
      UIWind.hide(UI.MainUI);
      Scene.gotoScene(GameScene);
    });
  }
}
