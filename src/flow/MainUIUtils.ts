import { App } from '../core/App';
import { BlockTouchUI } from '../core/BlockTouchUI';
import { StorageData } from '../core/StorageData';
import { UIDef } from '../core/UIDef';
import { UIWind } from '../core/UIWind';
import { EventDef } from './EventDef';
import { GameTypeDef } from './GameTypeDef';
import { GameMoudle, GamePro, GamingData } from './GamingData';
import { LevelOutcome } from './LevelOutcome';

const { UI } = UIDef.Urls;

/** The banner of a result, and what follows when it has gone. No touch comes between. */
function showBanner(win: boolean, showAniDelay: number, callback: () => void): void {
  BlockTouchUI.showUI();
  UIWind.show(UI.GameResultUI, { win, callback, showAniDelay }, () => BlockTouchUI.hide());
}

/** The ways in which levels end. An outcome that comes after the first one does nothing. */
export class MainUIUtils {
  static showGameWin(delay = 0.5, onShown?: () => void): void {
    if (!LevelOutcome.show(true)) return;
    showBanner(true, delay, () => {
      const isChallenge = GamingData.curGameMoudle === GameMoudle.Challenge;
      const isMajiang = GamingData.curGameType === GameTypeDef.Majiang;
      UIWind.show(UI.GameWinNewUI, { isChallenge, isMajiang }, () => {
        StorageData.setLastChallengeLevel(StorageData.getLastChallengeLevel() + 1);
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
}
