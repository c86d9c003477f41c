/*
 * Collects videos toward hours of unlimited stamina and settles the level entry that waits behind
 * the window. Confirming shows a video if the stored count is still short of the goal; its
 * callback adds one and checks again. Reaching the goal runs the entry's `get`, cancelling runs
 * `costFn` or `cancel`, and hiding resumes the game.
 */
import { offer } from '../../art/ui/pieces';
import { App } from '../../core/app/App';
import { EventDef } from '../../core/app/EventDef';
import { DataConfig } from '../../core/save/DataConfig';
import { StorageData } from '../../core/save/StorageData';
import { BaseUI } from '../../core/windows/BaseUI';
import { UIClass } from '../../core/windows/DecorateFunction';
import { UIDef } from '../../core/windows/UIDef';
import { QuonSDKMgr } from '../../platform/QuonSDKMgr';
import { ReportData } from '../../platform/SDKDef';
import { type PowerEntry, PowerSystem } from './PowerSystem';
import { tellOfBuff } from './PowerUI';
import { boltsPicture } from './powerPictures';

export const content = offer('无限体力', '攒满次数，一整天体力用不完', 'btnCancel', 'btnSure', '0/3', {
  icon: boltsPicture,
  caption: '领取',
});

/** Sells hours without a cost. Its data, if any, is the entry into a level that waits for it. */
@UIClass()
export class InfinitePowerUI extends BaseUI<typeof content> {
  declare data: PowerEntry | null;

  constructor() {
    super(UIDef.Pack.Main, UIDef.Res.UI.InfinitePowerUI);
  }

  override onInit(): void {
    super.onInit();
    const { btnCancel, btnSure } = this.ui;
    btnCancel.onClick(() => this.cancel());
    btnSure.onClick(() => this.buy());
  }
  /**
   * Called again by `buy` when a video leaves the count short: with a goal of 3 the open window
   * goes from 1/3 to 2/3.
   */
  override onShown(): void {
    this.ui.btnSure.title = `${StorageData.infinitePowerVideoCount}/${DataConfig.inst.powerBuffVideoCount}`;
  }
  override onHide(): void {
    App.inst.dispatchEventWith(EventDef.ResumeGame);
  }

  /** With points again the entry is paid, without any it is given up. */
  private cancel(): void {
    // PowerUI may have refilled the points just before it opened this window, so the count is read
    // at the moment of cancelling.
    const next = StorageData.powerCount === 0 ? this.data?.cancel : this.data?.costFn;
    next?.();
    this.hide();
  }

  private buy(): void {
    // The buff is already on when this runs, so the toast comes even if the window was closed
    // meanwhile. The waiting entry is followed only while the window still shows.
    const grant = () => {
      tellOfBuff();
      if (!this.isShowing) return;
      this.data?.get?.();
      this.hide();
    };
    const reward = () => {
      PowerSystem.addBuffVideoNum();
      PowerSystem.checkBuffVideoNumEnough(grant, () => this.onShown());
    };
    PowerSystem.checkBuffVideoNumEnough(grant, () =>
      QuonSDKMgr.showVideo(reward, undefined, ReportData.VideoEvent.无限体力),
    );
  }
}
