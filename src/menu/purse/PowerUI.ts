/*
 * Offers a stamina refill for a video and leads a waiting level entry on to the offer of unlimited
 * stamina. The video refills the points and also counts toward the unlimited hours. If it
 * completes them, the window closes and the entry passes free; otherwise, as after a cancel,
 * InfinitePowerUI opens with the same entry object and decides whether it is paid, given up or let
 * in free.
 */
import { tone } from '../../art/drawing/palette';
import { offerParts } from '../../art/ui/pieces';
import { App } from '../../core/app/App';
import { EventDef } from '../../core/app/EventDef';
import { Scene } from '../../core/app/Scene';
import { DataConfig } from '../../core/save/DataConfig';
import { CommonTipSystem } from '../../core/services/CommonTipSystem';
import { BaseUI } from '../../core/windows/BaseUI';
import { UIClass } from '../../core/windows/DecorateFunction';
import { UIDef, UIType } from '../../core/windows/UIDef';
import { UIWind } from '../../core/windows/UIWind';
import { LevelSystem } from '../../flow/levels/LevelSystem';
import { MainScene } from '../../flow/levels/MainScene';
import { com, screen, text } from '../../gui';
import { QuonSDKMgr } from '../../platform/QuonSDKMgr';
import { ReportData } from '../../platform/SDKDef';
import { type PowerEntry, PowerSystem } from './PowerSystem';
import { boltPicture } from './powerPictures';

export const content = com(
  { ...screen },
  {
    ...offerParts('补充体力', '体力用完了？马上补满，接着玩', 'btnCancel', 'btnSure', '补充', { icon: boltPicture }),
    plus: text('+', { w: 50, h: 80, dx: 84, dy: -86, size: 64, color: tone.sun.base, cut: tone.sun.deep }),
    powerCount: text('', {
      w: 120,
      h: 80,
      dx: 160,
      dy: -86,
      size: 72,
      align: 'left',
      color: tone.sun.base,
      cut: tone.sun.deep,
    }),
  },
);

/** The toast of a finished run of videos. */
export function tellOfBuff(): void {
  CommonTipSystem.showCommonTip(`${DataConfig.inst.powerBuffTime}小时内拥有无限体力！`);
}

/** Refills the stamina. Its data, if any, is the entry into a level that waits for it. */
@UIClass()
export class PowerUI extends BaseUI<typeof content> {
  declare data: PowerEntry | null;

  constructor() {
    super(UIDef.Pack.Main, UIDef.Res.UI.PowerUI);
  }

  override onInit(): void {
    super.onInit();
    const { powerCount, btnCancel, btnSure } = this.ui;
    // The amount that `recoverPower` adds when called without an argument, as `refill` does.
    powerCount.text = DataConfig.inst.recoverPowerCount;
    btnCancel.onClick(() => this.cancel());
    btnSure.onClick(() => QuonSDKMgr.showVideo(() => this.refill(), undefined, ReportData.VideoEvent.补充体力));
  }
  override onShown(): void {
    App.inst.dispatchEventWith(EventDef.PauseGame);
  }

  private cancel(): void {
    if (!this.data) {
      this.hide();
      return;
    }
    // Written onto the shared entry, where InfinitePowerUI looks for it if the player cancels
    // there without points. It leads back to the main menu, which needs no trip when MainScene is
    // already the current one.
    this.data.cancel = Scene.curScene instanceof MainScene ? undefined : () => LevelSystem.gotoMainScene(UIType.MainUI);
    this.offerMore();
  }

  private refill(): void {
    // Points are added before the next offer can open. Its cancel then finds a count above zero
    // and pays the entry through `costFn` instead of giving it up.
    PowerSystem.recoverPower();
    PowerSystem.addBuffVideoNum();
    PowerSystem.checkBuffVideoNumEnough(
      () => {
        tellOfBuff();
        // A reward that comes late finds the player gone, and leaves him where he is.
        if (!this.isShowing) return;
        this.hide();
        this.data?.get?.();
      },
      () => (this.data && this.isShowing ? this.offerMore() : this.hide()),
    );
  }

  private offerMore(): void {
    // This window is not hidden here; its hiding is handed over as a callback.
    UIWind.show(UIDef.Urls.UI.InfinitePowerUI, this.data, () => this.hide());
  }
}
