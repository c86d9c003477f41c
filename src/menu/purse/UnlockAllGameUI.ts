/*
 * Offers some hours of all games in return for several videos. The video's callback lets
 * UnlockAllGameSystem count it. Short of the goal the window stays open with the new count on its
 * button; at the goal a toast and an event announce the unlock and the window closes.
 */
import { offer } from '../../art/ui/pieces';
import { App } from '../../core/app/App';
import { EventDef } from '../../core/app/EventDef';
import { DataConfig } from '../../core/save/DataConfig';
import { StorageData } from '../../core/save/StorageData';
import { CommonTipSystem } from '../../core/services/CommonTipSystem';
import { BaseUI } from '../../core/windows/BaseUI';
import { UIClass } from '../../core/windows/DecorateFunction';
import { UIDef } from '../../core/windows/UIDef';
import { QuonSDKMgr } from '../../platform/QuonSDKMgr';
import { ReportData } from '../../platform/SDKDef';
import { UnlockAllGameSystem } from './UnlockAllGameSystem';
import { gamesPicture } from './unlockPicture';

export const content = offer('玩法全开', '攒满次数，所有玩法一整天随便玩', 'btnCancel', 'btnSure', '0/2', {
  icon: gamesPicture,
  caption: '全部解锁',
});

/** Sells some hours in which all games are open. */
@UIClass()
export class UnlockAllGameUI extends BaseUI<typeof content> {
  constructor() {
    super(UIDef.Pack.Second, UIDef.Res.UI.UnlockAllGameUI);
  }

  override onInit(): void {
    super.onInit();
    this.sortingOrder = 1;
    const { btnCancel, btnSure } = this.ui;
    btnCancel.onClick(() => this.hide());
    btnSure.onClick(() => QuonSDKMgr.showVideo(() => this.addVideo(), undefined, ReportData.VideoEvent.解锁所有玩法));
  }
  /**
   * Count and goal come from save and config, so the 0/2 written in `content` is replaced at each
   * showing.
   */
  override onShown(): void {
    this.initBtnSureTitle();
  }

  initBtnSureTitle(): void {
    this.ui.btnSure.title = `${StorageData.unlockAllGameVideoCount}/${DataConfig.inst.unlockAllGameVideoCount}`;
  }

  private addVideo(): void {
    const isUnlocked = UnlockAllGameSystem.addVideo();
    // The video that reaches the goal has already reset the count: with a goal of 2 the button
    // reads 0/2, 1/2, then 0/2 again.
    this.initBtnSureTitle();
    if (!isUnlocked) return;
    CommonTipSystem.showCommonTip('已解锁所有玩法！');
    // Separate from UpdateUnlockAllGameBuff, which went out inside `addVideo`.
    App.inst.dispatchEventWith(EventDef.UnlockAllGameType);
    this.hide();
  }
}
