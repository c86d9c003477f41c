/*
 * Shows the hard games on three tabs and lets the player open them all for some hours by watching
 * videos. Each video raises a saved count; when it reaches the configured number, the time of
 * unlocking is saved and the count starts again. Page c2 follows from that time: it is 1 while the
 * period runs, which opens the rows and keeps the countdown going, and refresh puts it back to 0
 * afterwards.
 */
import { frame, gameRow, paperCorners, tabs } from '../../art/ui/pieces';
import { QuonEventDef, QuonEventDispatcher } from '../../core/app/QuonEvent';
import { GameHardAddConfig, type HardGame } from '../../core/catalogue/GameHardAddConfig.json';
import type { GameTypeDef } from '../../core/catalogue/GameTypeDef';
import { getGameLevelConfigJson } from '../../core/catalogue/levelLookup';
import { ShowType } from '../../core/catalogue/MainUIGameConfig.json';
import { ResSystem } from '../../core/loading/ResMgr';
import { DataConfig } from '../../core/save/DataConfig';
import { StorageData } from '../../core/save/StorageData';
import { CommonTipSystem } from '../../core/services/CommonTipSystem';
import { DataUtil } from '../../core/services/DataUtil';
import { BaseUI } from '../../core/windows/BaseUI';
import { UIClass } from '../../core/windows/DecorateFunction';
import { UIDef } from '../../core/windows/UIDef';
import { com, list, type Made, screen } from '../../gui';
import { QuonSDKMgr } from '../../platform/QuonSDKMgr';
import { footHeight, unlockFoot } from '../purse/unlockFoot';
import { StartKey, showStartKey, startListedGame } from './listedGames';

/**
 * Each list shows only on its own page of c1, so the tab's number is at once the page, the index
 * in lists and the index in games.
 */
const gamesOf = (tab: number) =>
  list(gameRow, {
    w: 626,
    top: 284,
    bottom: footHeight + 8,
    gap: 14,
    pad: 22,
    corners: paperCorners.untilLine,
    on: { c1: tab },
  });

export const content = com(
  { ...screen, pages: { c1: 3, c2: 2 } },
  {
    ...frame('难度飙升', 'btnClose', { head: 224, foot: footHeight }),
    ...tabs('c1', { btnHot: '热门', btnNew: '最新', btnMore: '更多' }),
    list1: gamesOf(0),
    list2: gamesOf(1),
    list3: gamesOf(2),
    ...unlockFoot('c2', 'btnUnlockAll'),
  },
);

type Row = Made<typeof gameRow>;

/** Such a game has no levels to get through. */
function isOneEndlessBoard(kind: GameTypeDef): boolean {
  const game = getGameLevelConfigJson(kind);
  return !!game?.isLoop && game.config.length === 1;
}

/** The hard games on their tabs. */
@UIClass()
export class GameHardAddUI extends BaseUI<typeof content> {
  private games!: readonly HardGame[][];
  /**
   * The second last written to the countdown, so that the text changes once a second and not at
   * every update.
   */
  private shownTime?: number;

  constructor() {
    super(UIDef.Pack.Second, UIDef.Res.UI.GameHardAddUI);
  }

  override onInit(): void {
    super.onInit();
    const { btnClose, btnHot, btnNew, btnMore, btnUnlockAll } = this.ui;
    // Reversed as a copy, since reverse works in place and would turn round the shared table.
    const newestFirst = [...GameHardAddConfig].reverse();
    this.games = [ShowType.Hot, ShowType.New, ShowType.More].map((tab) =>
      newestFirst.filter(({ showType }) => showType === tab),
    );
    btnClose.onClick(() => this.hide());
    [btnHot, btnNew, btnMore].forEach((tabKey, tab) =>
      tabKey.onClick(() => {
        this.pages.c1 = tab;
        this.lists[tab].scrollTo(0);
      }),
    );
    btnUnlockAll.onClick(() => QuonSDKMgr.showVideo(() => this.addVideo()));
    this.lists.forEach((games, tab) => {
      games.renderItem = (i, row) => this.fillRow(row, this.games[tab][i]);
    });
    QuonEventDispatcher.on(QuonEventDef.recordChange, () => this.isShowing && this.refresh(), this);
  }

  override onShown(): void {
    this.refresh();
  }

  override onUpdate(): void {
    if (!this.isShowing || this.pages.c2 === 0) return;
    const left = Math.max(0, Math.floor(this.secondsLeft));
    // The refresh at the end of the period sets c2 to 0, so later updates return at once. The text
    // still gets its last 0 below.
    if (this.secondsLeft <= 0) this.refresh();
    if (left === this.shownTime) return;
    this.shownTime = left;
    this.ui.timeText.text = DataUtil.convertTime2(left);
  }

  private get lists() {
    const { list1, list2, list3 } = this.ui;
    return [list1, list2, list3];
  }
  /** Of the hours in which all hard games are open. */
  private get secondsLeft(): number {
    // Both times are in seconds. With a limit of 2 hours and 1800 seconds passed, 7200 - 1800 =
    // 5400 are left; the result turns negative once the period is over.
    const passed = Date.now() / 1000 - StorageData.unlockAllHardGameLastTime;
    return 3600 * DataConfig.inst.unlockAllHardTimeLimitTime - passed;
  }

  private refresh(): void {
    this.showCount();
    // Set before the counts, because fillRow reads c2 to decide whether a row is open. A saved
    // time of 0 means that no period has been started.
    this.pages.c2 = StorageData.unlockAllHardGameLastTime !== 0 && this.secondsLeft > 0 ? 1 : 0;
    this.lists.forEach((games, tab) => {
      games.count = this.games[tab].length;
    });
  }
  private showCount(): void {
    const needed = DataConfig.inst.unlockAllHardGameVideoCount;
    this.ui.btnUnlockAll.title = `${StorageData.unlockAllHardGameVideoCount}/${needed}`;
  }

  private fillRow({ ui }: Row, { GameName, GameIcon, GameType }: HardGame): void {
    const level = StorageData.getGameTypeCurLevel(GameType);
    ui.gameName.text = GameName;
    ResSystem.loadBundleFguiImg(ui.gameIcon, GameIcon, GameName);
    // The running period opens a row without touching the game's own saved unlock, so the row
    // locks again when the period ends.
    const isOpen = this.pages.c2 === 1 || StorageData.getGameTypeUnlock(GameType);
    showStartKey(ui, GameType, isOpen);
    // Comes after showStartKey, so that this note is the one that stays.
    if (isOpen && isOneEndlessBoard(GameType)) ui.note.text = '随时来一局';
    ui.btnStart.onClick(() => startListedGame(GameType, level, ui.btnStart.page === StartKey.Locked, this));
  }

  private addVideo(): void {
    StorageData.unlockAllHardGameVideoCount++;
    if (StorageData.unlockAllHardGameVideoCount >= DataConfig.inst.unlockAllHardGameVideoCount) {
      // Saved before the refresh, which reads it to open the rows. With 3 videos needed, the first
      // two show 1/3 and 2/3, and the third starts the period and shows 0/3.
      StorageData.unlockAllHardGameLastTime = Math.floor(Date.now() / 1000);
      StorageData.unlockAllHardGameVideoCount = 0;
      CommonTipSystem.showCommonTip('已解锁所有难度飙升玩法！');
      this.refresh();
    }
    this.showCount();
  }
}
