/*
 * Shows the menu's games on tabs, with a foot key that counts videos towards unlocking them all.
 * Two rows of tabs share the page c2, and c3 picks the row according to the server's festival
 * flag. Each showing settles the row first, then refreshes the count, the remaining time and the
 * embedded list. While the app runs, one event repeats that refresh and another only rewrites the
 * time.
 */
import { frame, mainGameList, tabs } from '../../art/ui/pieces';
import { App } from '../../core/app/App';
import type { Event } from '../../core/app/Event';
import { EventDef } from '../../core/app/EventDef';
import { DataConfig } from '../../core/save/DataConfig';
import { StorageData } from '../../core/save/StorageData';
import { CommonTipSystem } from '../../core/services/CommonTipSystem';
import { BaseUI } from '../../core/windows/BaseUI';
import { UIClass } from '../../core/windows/DecorateFunction';
import { UIDef } from '../../core/windows/UIDef';
import { com, screen } from '../../gui';
import { GameServer } from '../../platform/GameServer';
import { QuonSDKMgr } from '../../platform/QuonSDKMgr';
import type { MainGameList } from './MainGameList';
import './MainGameList';
import { DataUtil } from '../../core/services/DataUtil';
import { UnlockAllGameSystem } from '../purse/UnlockAllGameSystem';
import { footHeight, unlockFoot } from '../purse/unlockFoot';

/**
 * c2 has four pages because the festival row has a fourth tab; the ordinary row reaches 0 to 2
 * only.
 */
export const content = com(
  { ...screen, pages: { c1: 2, c2: 4, c3: 2 } },
  {
    ...frame('更多玩法', 'btnExit', { head: 224, foot: footHeight }),
    ...tabs('c2', { btnHot: '热门', btnNew: '最新', btnMore: '更多' }, { on: { c3: 0 } }),
    ...tabs('c2', { btnHot1: '热门', btnNew1: '最新', btnMore1: '更多', btnNewYear1: '新春' }, { on: { c3: 1 } }),
    mainGameList: mainGameList.at({ top: 284, bottom: footHeight + 8, h: undefined }),
    ...unlockFoot('c1', 'btnUnlock'),
  },
);

/** All games of the menu on their tabs. */
@UIClass()
export class MainGameListUI extends BaseUI<typeof content> {
  constructor() {
    super(UIDef.Pack.Second, UIDef.Res.UI.MainGameListUI);
  }

  override onInit(): void {
    super.onInit();
    const { btnExit, btnUnlock, btnHot, btnNew, btnMore, btnHot1, btnNew1, btnMore1, btnNewYear1 } = this.ui;
    btnExit.onClick(() => this.hide());
    btnUnlock.onClick(() => QuonSDKMgr.showVideo(() => this.addVideo(), undefined, '更多玩法全部解锁'));
    // Both rows number their tabs from 0, so a key's place in its row is at once the page of c2
    // and the number handed to the list.
    for (const tabKeys of [
      [btnHot, btnNew, btnMore],
      [btnHot1, btnNew1, btnMore1, btnNewYear1],
    ])
      tabKeys.forEach((tabKey, tab) => tabKey.onClick(() => this.showTab(tab)));
    App.inst.on(EventDef.UpdateUnlockAllGameBuff, this.refresh, this);
    App.inst.on(EventDef.UpdateUnlockAllGameTimeCount, this.showTime, this);
  }

  /** The tab that was chosen last is still open, unless it isn't offered any more. */
  override onShown(): void {
    const hasFestival = GameServer.isOpenNewYear;
    this.pages.c3 = hasFestival ? 1 : 0;
    if (!hasFestival && this.pages.c2 === 3) this.showTab(0);
    this.refresh();
  }

  /**
   * The layout's type knows nothing of showGameList, hence the cast. The type import leaves
   * nothing at run time; the bare import beside it is what loads the module.
   */
  private get gameList(): MainGameList {
    return this.ui.mainGameList as unknown as MainGameList;
  }

  private showTab(tab: number): void {
    this.pages.c2 = tab;
    this.gameList.showGameList(tab);
  }

  private refresh(): void {
    this.showCount();
    const { unLockBuff, powerBuffTime } = UnlockAllGameSystem;
    this.pages.c1 = unLockBuff ? 1 : 0;
    // Written here as well, so that the text needn't wait for the next time event.
    if (unLockBuff)
      this.ui.timeText.text = DataUtil.convertTime2(powerBuffTime - UnlockAllGameSystem.getUnlockBuffDurationTime());
    // Showing the lists fills them.
    this.gameList.pages.c1 = 0;
    // Page 0 comes first so that this is a change of page even when the list already stood on 1.
    this.gameList.pages.c1 = 1;
  }
  private showTime({ data }: Event<number>): void {
    this.ui.timeText.text = DataUtil.convertTime2(data);
  }
  private showCount(): void {
    this.ui.btnUnlock.title = `${StorageData.unlockAllGameVideoCount}/${DataConfig.inst.unlockAllGameVideoCount}`;
  }

  /**
   * Runs as the callback of showVideo. The figure on the key is rewritten after each video, say
   * from 2/5 to 3/5; the tip and the event wait until the system reports the unlock.
   */
  private addVideo(): void {
    const isUnlocked = UnlockAllGameSystem.addVideo();
    this.showCount();
    if (!isUnlocked) return;
    CommonTipSystem.showCommonTip('已解锁所有玩法！');
    App.inst.dispatchEventWith(EventDef.UnlockAllGameType);
  }
}
