/*
 * Shows a window with a gift of shuffles and hints: one of each at once, or three of each after a
 * video. Both keys end in take, which adds to the saved player data and hides the window, and
 * hiding it runs the callback that the opener passed in data.
 */
import bulb from '~icons/fluent-emoji-flat/light-bulb?raw';
import gift from '~icons/fluent-emoji-flat/wrapped-gift?raw';
import { emoji } from '../../../art/drawing/svg';
import { mahjongTile } from '../../../art/panels/tiles';
import { frame, key, sentence, within } from '../../../art/ui/pieces';
import { StorageData } from '../../../core/save/StorageData';
import { BaseUI } from '../../../core/windows/BaseUI';
import { UIClass } from '../../../core/windows/DecorateFunction';
import { UIDef } from '../../../core/windows/UIDef';
import { hearLater } from '../../../engine';
import { com, loader, screen } from '../../../gui';
import { QuonSDKMgr } from '../../../platform/QuonSDKMgr';

const h = 790;
const from = within(h);
/**
 * Upper limit for either count: 998 and a gift of three make 999, not 1001.
 */
const most = 999;
// The gift is taken by one of its two keys.
const { corner: _, ...panel } = frame('每日礼物', 'corner', { h });

export const content = com(
  { ...screen },
  {
    ...panel,
    gift: loader({ w: 180, ...from(156, 180), icon: emoji('wrapped-gift', gift, 180) }),
    shuffle: loader({ w: 90, dx: -150, ...from(220, 110), icon: mahjongTile('green', 82) }),
    hint: loader({ w: 100, dx: 150, ...from(220, 110), icon: emoji('light-bulb', bulb, 100) }),
    words: sentence('今天的洗牌和提示到了！', from(362, 50)),
    btnThree: key('sun', '各拿 3 个', { w: 460, ...from(444, 132), video: true }),
    btnOne: key('paper', '各拿 1 个', { w: 340, ...from(608, 100) }),
  },
);

/** Gives shuffles and hints once a day. */
@UIClass()
export class EveryDayRewardUI extends BaseUI<typeof content> {
  /**
   * Both the data and its callback may be missing, and onHide copes with either.
   */
  declare data: { call?: () => void } | null;

  constructor() {
    super(UIDef.Pack.Majiang, UIDef.Res.UI.EveryDayRewardUI);
  }

  override onInit(): void {
    super.onInit();
    const { btnOne, btnThree } = this.ui;
    btnOne.onClick(() => this.take(1));
    // The video reports back later, when the window may already be gone; isShowing then keeps the
    // gift from being paid out.
    btnThree.onClick(() => QuonSDKMgr.showVideo(() => this.isShowing && this.take(3), undefined, '三倍洗牌提示道具'));
  }
  override onShown(): void {
    const { btnOne, btnThree } = this.ui;
    hearLater(this.contentPane!.node, [btnOne.node, btnThree.node]);
  }
  override onHide(): void {
    // Runs however the window was closed, so the callback can't take it that a gift was accepted.
    this.data?.call?.();
  }

  private take(count: number): void {
    // Without player data nothing is added or saved, but the window still closes. Otherwise the
    // new counts are saved before hide, so the opener's callback comes after them.
    const player = StorageData.playerData;
    if (player) {
      player.majiangXPNum = Math.min(most, player.majiangXPNum + count);
      player.majiangTipNum = Math.min(most, player.majiangTipNum + count);
      StorageData.savePlayerData();
    }
    this.hide();
  }
}
