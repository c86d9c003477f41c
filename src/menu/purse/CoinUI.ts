/*
 * Offers coins for a video. The confirm button starts the video and hands over `reward` as its
 * callback, which credits the coins and closes the window; the cancel button just closes it.
 */
import { sign } from '../../art/drawing/glyphs';
import { at } from '../../art/drawing/shapes';
import { offer } from '../../art/ui/pieces';
import { StorageData } from '../../core/save/StorageData';
import { BaseUI } from '../../core/windows/BaseUI';
import { UIClass } from '../../core/windows/DecorateFunction';
import { UIDef } from '../../core/windows/UIDef';
import { QuonSDKMgr } from '../../platform/QuonSDKMgr';
import './CoinCom';
import { shining } from './shining';

/**
 * Feeds both the offer's "+50" and the amount credited, so the promise and the reward change
 * together.
 */
const coins = 50;

/**
 * SVG paints later parts over earlier ones, so the bigger middle coin comes last to stand in
 * front.
 */
const coinsPicture = shining('coins', () =>
  [sign('coin', -46, 14, 80), sign('coin', 46, 14, 80), at(0, 0, sign('coin', 0, -6, 104))].join(''),
);

export const content = offer('领金币', '金币可以换新皮肤，领多少次都行', 'btnCancel', 'btnSure', `+${coins} 金币`, {
  icon: coinsPicture,
});

/** Gives coins for a video, as often as the player likes. */
@UIClass()
export class CoinUI extends BaseUI<typeof content> {
  constructor() {
    super(UIDef.Pack.Main, UIDef.Res.UI.CoinUI);
  }

  override onInit(): void {
    super.onInit();
    this.ui.btnCancel.onClick(() => this.hide());
    this.ui.btnSure.onClick(() => QuonSDKMgr.showVideo(() => this.reward(), undefined, '看视频获取金币'));
  }

  private reward(): void {
    StorageData.addCoin('看视频获得金币', coins);
    this.hide();
  }
}
