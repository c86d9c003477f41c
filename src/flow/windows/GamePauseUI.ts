/*
 * Lays out the pause page and answers its keys. Showing the window sets LevelRoot.still and hides
 * the guide windows, and hiding it undoes both, so the keys hide the window before they move the
 * level on. Going on, restarting and skipping reach the level through App's events and
 * LevelSystem, while merge games restart through their entry in composeSystems. A skip is granted
 * only by the video's reward.
 */
import { key } from '../../art/ui/pieces';
import { App } from '../../core/app/App';
import { EventDef } from '../../core/app/EventDef';
import { GameMoudle, GamePro, GamingData } from '../../core/app/GamingData';
import { StorageData } from '../../core/save/StorageData';
import { BaseUI } from '../../core/windows/BaseUI';
import { BlockTouchUI } from '../../core/windows/BlockTouchUI';
import { UIClass } from '../../core/windows/DecorateFunction';
import { UIDef, UIType } from '../../core/windows/UIDef';
import { UIWind } from '../../core/windows/UIWind';
import { com, root, screen, type Window } from '../../gui';
import { QuonSDKMgr } from '../../platform/QuonSDKMgr';
import { LevelRoot } from '../levels/LevelRoot';
import { LevelSystem } from '../levels/LevelSystem';
import { leaveLevel } from '../levels/leaveLevel';
import { GameUITipUtil } from '../results/GameUITipUtil';
import { arrival, from, resultPage, showRole } from '../results/resultPage';
import { composeSystems, isComposeGame } from '../rules/composeSystem';
import { LevelOutcome } from '../rules/LevelOutcome';

const { UI } = UIDef.Urls;
// Going on is this window's way back, so the way home has its key among the others.
const { btnCorner: _, ...page } = resultPage('休息一下', 'btnCorner', 'sky');

/**
 * Two 258 keys at ±141 reach 141 + 129 = 270 to each side, as wide together as one 540 key. The
 * pair btnHard and btnMore shares its row with btnJump and starts invisible; showing it beside
 * btnJump would make them overlap.
 */
export const content = com(
  { ...screen, moves: { arrive: arrival } },
  {
    ...page,
    btnBack: key('sun', '继续', { w: 540, ...from(836, 156), icon: 'play' }),
    btnRestart: key('paper', '从头来', { w: 258, dx: -141, ...from(1016, 104), icon: 'restart' }),
    btnBackMain: key('paper', '回主页', { w: 258, dx: 141, ...from(1016, 104), icon: 'home' }),
    btnJump: key('grape', '跳过', { w: 540, ...from(1140, 104), video: true }),
    btnHard: key('berry', '难度飙升', { w: 258, dx: -141, ...from(1140, 104), visible: false }),
    btnMore: key('leaf', '更多玩法', { w: 258, dx: 141, ...from(1140, 104), visible: false }),
  },
);

/** The order of the windows in which games guide a newcomer. */
const guideOrder = 10;

/** The menu of a running level, which stands still meanwhile. */
@UIClass()
export class GamePauseUI extends BaseUI<typeof content> {
  /** They would lie over this window, so they wait unseen. */
  private guides: Window[] = [];

  constructor() {
    super(UIDef.Pack.Game, UIDef.Res.UI.GamePauseUI);
  }

  override onInit(): void {
    super.onInit();
    const { btnBack, btnBackMain, btnRestart, btnJump, btnHard, btnMore, coinCom } = this.ui;
    coinCom.page = 1;
    btnBack.onClick(() => {
      this.hide();
      App.inst.dispatchEventWith(EventDef.ResumeGame);
    });
    btnBackMain.onClick(() => {
      this.hide();
      for (const display of [UI.GamingUINew, UI.GamingUICoin]) UIWind.hide(display);
      LevelSystem.exitGame(UIType.MainUI);
    });
    btnRestart.onClick(() => this.restart());
    btnJump.onClick(() => this.askToSkip());
    for (const [list, url] of [
      [btnHard, UI.GameHardAddUI],
      [btnMore, UI.MainGameListUI],
    ] as const)
      list.onClick(() => {
        BlockTouchUI.showUI();
        UIWind.show(url, null, () => BlockTouchUI.hide());
      });
  }

  override onShown(): void {
    LevelRoot.still = true;
    this.guides = root().windows.filter(({ sortingOrder }) => sortingOrder === guideOrder);
    for (const guide of this.guides) guide.visible = false;
    const { tip, loader, btnJump } = this.ui;
    tip.ui.text.text = GameUITipUtil.getGameUITipText();
    btnJump.visible = !isComposeGame();
    if (isComposeGame()) composeSystems.get(GamingData.curGameType!)?.recordHistory();
    showRole(loader, 'daiji');
    this.moves.arrive.play();
  }
  override onHide(): void {
    LevelRoot.still = false;
    // The splice empties the list as it hands it over, so a second hide brings no guide back
    // again.
    for (const guide of this.guides.splice(0)) guide.visible = true;
  }

  /** The merge games deal anew on the board that they have. */
  private restart(): void {
    if (isComposeGame()) {
      this.hide();
      composeSystems.get(GamingData.curGameType!)?.restart();
      return;
    }
    // A level that is still Playing stops its frame loop on this event, so its rules don't run on
    // while the level is replaced.
    App.inst.dispatchEventWith(EventDef.PauseGame);
    this.hide();
    // The skip chooses its branch by curGamePro, so the value of a later stage must not outlive
    // the restart.
    GamingData.curGamePro = GamePro.level1;
    LevelSystem.gotoSameLevel();
  }

  private askToSkip(): void {
    BlockTouchUI.showUI();
    App.inst.dispatchEventWith(EventDef.PauseGame);
    const unblock = () => BlockTouchUI.hide();
    const reward = () => {
      unblock();
      // A reward may arrive after the window has closed; it must not skip anything then.
      if (!this.isShowing) return;
      this.hide();
      this.skip();
    };
    // Without a reward only the touch block is lifted: the menu stays open, and the level stays in
    // Pause until btnBack sends ResumeGame.
    QuonSDKMgr.showVideo(reward, unblock, '暂停跳过');
  }

  private skip(): void {
    if (GamingData.curGamePro === GamePro.level1) {
      // An outcome already decided would make LevelOutcome.pass() refuse the win that SubGameOver
      // announces, so it is cleared first.
      LevelOutcome.open();
      App.inst.dispatchEventWith(EventDef.SubGameOver);
      App.inst.dispatchEventWith(EventDef.ResumeGame);
    } else if (GamingData.curGameMoudle === GameMoudle.Challenge) {
      leaveLevel();
      StorageData.climb();
      UIWind.show(UI.GameWinNewUI, { isChallenge: true });
    } else {
      // Stored before moving on, while curGameLevel still names the skipped level.
      StorageData.setGameTypeLevelState(GamingData.curGameType!, GamingData.curGameLevel);
      LevelSystem.gotoNextLevel();
    }
  }
}
