import { App } from '../../core/app/App';
import { EventDef } from '../../core/app/EventDef';
import { GameMoudle, GamePro, GamingData } from '../../core/app/GamingData';
import { GameTypeDef } from '../../core/catalogue/GameTypeDef';
import { Res, ResSystem } from '../../core/loading/ResMgr';
import { StorageData } from '../../core/save/StorageData';
import { BlockTouchUI } from '../../core/windows/BlockTouchUI';
import { UIDef } from '../../core/windows/UIDef';
import { UIWind } from '../../core/windows/UIWind';
import { assign, instantiate, type Point, stage, tween } from '../../engine';
import type { Com, Loader, Text, UIObject } from '../../gui';
import { GameDrive } from '../../menu/GameDrive';
import { showBanner } from '../results/showBanner';
import { LevelOutcome } from '../rules/LevelOutcome';

const { UI } = UIDef.Urls;
/** Units a second, and milliseconds between two coins. */
const [coinSpeed, coinGap] = [700, 80];

/** The ways in which levels end. An outcome that comes after the first one does nothing. */
export class MainUIUtils {
  static showGameWin(delay = 0.5, onShown?: () => void): void {
    if (!LevelOutcome.show(true)) return;
    // At once: who closes the program at the banner has climbed all the same.
    if (StorageData.getCurrPlayerData()) StorageData.climb();
    showBanner(true, delay, () => {
      const isChallenge = GamingData.curGameMoudle === GameMoudle.Challenge;
      const isMajiang = GamingData.curGameType === GameTypeDef.Majiang;
      UIWind.show(UI.GameWinNewUI, { isChallenge, isMajiang }, () => {
        BlockTouchUI.hide();
        onShown?.();
      });
    });
  }

  static showGameFail(delay = 0.5, onShown?: () => void): void {
    if (!LevelOutcome.show(false)) return;
    GamingData.curGamePro = GamePro.level1;
    App.inst.dispatchEventWith(EventDef.PauseGame);
    showBanner(false, delay, () => {
      const isMajiang = GamingData.curGameType === GameTypeDef.Majiang;
      if (GamingData.curGameMoudle === GameMoudle.Challenge) UIWind.show(UI.DailyChallengeUI, null, onShown);
      else UIWind.show(UI.GameFailUI, isMajiang ? { isMajiang } : null, onShown);
    });
  }

  /** The stage stays, so that a revive goes on with it. */
  static showGameFailRevive(delay = 0.5, onHidden?: () => void): void {
    if (!LevelOutcome.show(false)) return;
    App.inst.dispatchEventWith(EventDef.PauseGame);
    showBanner(false, delay, () => onHidden?.());
  }

  static showChangeOver(data: unknown): void {
    UIWind.show(UI.ChallengeResUI, data);
  }

  /** The levels of a game, in place of the window that it was chosen in. */
  static showGameLevelSelectUI(gameType: GameTypeDef, from?: UIWind): void {
    UIWind.show(UI.LevelSelectUI, { gameType }, () => {
      from?.hide();
      UIWind.hide(UI.MainUI);
    });
  }

  /** Page 1 is for locked games. */
  static setBtnVideoControl(button: Com, gameType: GameTypeDef): void {
    const control = button.controller('c1');
    if (control) control.page = StorageData.getGameTypeUnlock(gameType) ? 0 : 1;
  }

  /** A key with a game's picture; while debugging, a game without one shows its name. */
  static setBtnIcon({ name }: { name: string }, button: Com): void {
    Res.loadRes(`resources://sprite/mainUI/${name}`, true, 'picture', (picture) => {
      const icon = button.getChild('icon') as Loader | undefined;
      if (icon) icon.icon = picture;
      const title = button.getChild('title') as Text | undefined;
      if (!title) return;
      if (GameDrive.inst.isDebug) title.text = picture ? '' : name;
      else title.removeFromParent();
    });
  }

  static setLoaderIcon({ name }: { name: string }, target: Loader): void {
    Res.loadRes(`resources://sprite/gameIcon/${name}_bg`, true, 'picture', (picture) => {
      target.icon = picture;
    });
  }

  /**
   * Coins fly from one point to another, both counted from the screen's upper left corner with y negative downwards.
   * The host's origin lies in the middle of the screen. `onDone` comes while the last coin may still be on its way.
   */
  static coinFly(start: Point, end: Point, count: number, host: UIObject, onDone?: () => void): void {
    const middle = ({ x, y }: Point): Point => ({ x: x - stage.width / 2, y: y + stage.height / 2 });
    const [from, to] = [middle(start), middle(end)];
    const seconds = Math.hypot(to.x - from.x, to.y - from.y) / coinSpeed;
    ResSystem.loadBundleRes('bundle1', 'coin', 'prefab', (_error, prefab) => {
      const launch = (k: number) => {
        if (k < count && prefab) {
          const coin = instantiate(prefab);
          assign(coin, from);
          host.node.add(coin);
          tween(coin)
            .to(seconds, { ...to })
            .call(() => coin.destroy())
            .start();
        }
        stage.after(coinGap, () => (k < count ? launch(k + 1) : onDone?.()), stage.root);
      };
      launch(0);
    });
  }
}
