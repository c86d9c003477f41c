/*
 * Shows every skin of `SkinCfg` as a card whose button wears, selects, buys or leads to the daily
 * challenge. `SkinSystem` holds what is owned, lent and in use; the cards keep no state of their
 * own and are filled from it again after a change. While the window shows, a tick each second
 * updates the time left on the loan and takes the skin off when it runs out.
 */
import { coin } from '../../art/drawing/glyphs';
import { inkSoft, tone } from '../../art/drawing/palette';
import { drawing, rect } from '../../art/drawing/shapes';
import { listRow } from '../../art/panels/panels';
import { coin as coinCom, face, frame, paperCorners } from '../../art/ui/pieces';
import { StorageData } from '../../core/save/StorageData';
import { CommonTipSystem } from '../../core/services/CommonTipSystem';
import { TimeSystem } from '../../core/services/TimeSystem';
import { BaseUI } from '../../core/windows/BaseUI';
import { UIClass } from '../../core/windows/DecorateFunction';
import { UIDef } from '../../core/windows/UIDef';
import { UIWind } from '../../core/windows/UIWind';
import { button, com, list, loader, type Made, object, screen, text } from '../../gui';
import '../purse/CoinCom';
import { type Skin, SkinCfg } from './SkinCfg';
import { SkinSystem } from './SkinSystem';
import { showSkin } from './showSkin';

const [width, height] = [304, 392];

/**
 * The values are indexes into the pages of `btnUse`, so both must keep the same order.
 */
enum UseKey {
  InUse = 0,
  Use = 1,
  Buy = 2,
  /** The prize of the daily challenge. */
  Daily = 3,
}

const halo = () =>
  drawing('skin in use', [0, 0, width, height], () =>
    rect(4, 4, width - 8, height - 14, 34, 'none', `stroke="${tone.sun.base}" stroke-width="8"`),
  );

const onPage = (page: UseKey) => ({ mode: page });
/**
 * The page for buying has an empty title, because the coin picture and the price take its place
 * there.
 */
const btnUse = button(
  {
    w: 240,
    h: 92,
    bottom: 26,
    pages: {
      mode: [
        { title: '使用中', ...face('off') },
        { title: '使用', ...face('leaf') },
        { title: '', ...face('sun') },
        { title: '去挑战', ...face('sky') },
      ],
    },
  },
  {
    title: text('', { left: 16, right: 16, top: 0, bottom: 10, size: 42 }),
    coinPicture: loader({ w: 52, h: 52, left: 46, top: 15, icon: coin(52), on: onPage(UseKey.Buy) }),
    coin: text('', {
      left: 108,
      right: 20,
      top: 0,
      bottom: 10,
      size: 46,
      align: 'left',
      color: '#FFFFFF',
      cut: tone.sun.deep,
      on: onPage(UseKey.Buy),
    }),
  },
);

/** A skin in the shop; page 0 marks the one in use. */
const card = com(
  { w: width, h: height, pages: { mode: 2 }, skin: (w, h) => listRow(w, h - 6) },
  {
    halo: object({ w: width, h: height, skin: halo, on: { mode: 0 } }),
    name: text('', { left: 20, right: 20, top: 10, h: 46, size: 36 }),
    anim: loader({ w: 200, h: 196, top: 64 }),
    time: text('', { left: 12, right: 12, top: 60, h: 34, size: 26, color: inkSoft, strong: false }),
    btnUse,
  },
);

export const content = com(
  { ...screen },
  {
    ...frame('换装', 'btnBack'),
    coinCom: coinCom.at({ dx: -209, top: 92 }),
    list: list(card, {
      w: 626,
      top: 184,
      bottom: 92,
      columns: 2,
      gap: 18,
      pad: 22,
      virtual: true,
      corners: paperCorners.untilEdge,
    }),
  },
);

/** The shop of skins for the player's own figure. */
@UIClass()
export class SkinUI extends BaseUI<typeof content> {
  constructor() {
    super(UIDef.Pack.Main, UIDef.Res.UI.SkinUI);
  }

  override onInit(): void {
    super.onInit();
    this.ui.btnBack.onClick(() => this.hide());
    this.ui.list.renderItem = (i, item) => this.fillCard(item, SkinCfg[i]);
  }
  override onShown(): void {
    this.refresh();
    // `onHide` has to use the same key, or the updates would go on after the window has closed.
    TimeSystem.registSecondUpdate('SkinUI', () => this.updateDaily());
  }
  override onHide(): void {
    TimeSystem.unregistSecondUpdate('SkinUI');
  }

  private refresh(): void {
    // The number of skins never changes; the assignment itself is what has the cards drawn again.
    this.ui.list.count = SkinCfg.length;
  }

  private fillCard(item: Made<typeof card>, skin: Skin): void {
    const { name, anim, btnUse } = item.ui;
    name.text = skin.name;
    // The open skin and the daily one have no price, and a reused card must not keep the last one.
    btnUse.ui.coin.text = skin.coin ?? '';
    showMode(item, skin);
    showSkin(anim, skin.id, 1.15);
    // Set at each filling, so that a reused card acts on the skin it shows now.
    btnUse.onClick(() => this.choose(skin));
  }

  /** A loan runs out before the player's eyes. */
  private updateDaily(): void {
    const { list } = this.ui;
    const [before, daily] = [SkinSystem.data.curSkin, SkinSystem.dailySkin];
    SkinSystem.checkLimitTime();
    // When the loan ends, another card becomes the one in use, so all are drawn again; otherwise
    // updating the daily card is enough.
    if (SkinSystem.data.curSkin !== before) this.refresh();
    const item = list.rowAt(SkinCfg.findIndex(({ id }) => id === daily));
    // The list is virtual, so the daily card may have no row while it is scrolled out of view.
    if (item) showMode(item, SkinSystem.getSkinCfg(daily)!);
  }

  /**
   * The order of the cases matters: an owned or lent skin is worn before any price is looked at,
   * and the daily skin is never sold. For skin 4, which costs 300 coins, a player with 299 only
   * gets the message.
   */
  private choose(skin: Skin): void {
    const { id, coin = 0, isDaily } = skin;
    if (id === SkinSystem.data.curSkin) return;
    if (SkinSystem.hasSkin(id)) {
      SkinSystem.setCurSkin(id);
      this.refresh();
    } else if (isDaily) {
      this.hide();
      UIWind.show(UIDef.Urls.UI.DailyChallengeUI);
    } else if (!StorageData.isCoinEnough(coin)) CommonTipSystem.showCommonTip('金币不足');
    else {
      StorageData.delCoin('购买皮肤', coin);
      SkinSystem.addSkin(id);
      // `addSkin` leaves saving to its caller, and `setCurSkin` saves, so this call stores the new
      // skin and the choice together.
      SkinSystem.setCurSkin(id);
      SkinSystem.showGetUI(id);
      this.refresh();
    }
  }
}

/**
 * Being in use goes before being owned. The card has two pages, in use or not, while its button
 * has four. The time left shows only for a daily skin the player has now.
 */
function showMode({ pages, ui }: Made<typeof card>, { id, isDaily }: Skin): void {
  const isOwned = SkinSystem.hasSkin(id);
  const isUsed = id === SkinSystem.data.curSkin;
  pages.mode = isUsed ? 0 : 1;
  ui.btnUse.pages.mode = isUsed ? UseKey.InUse : isOwned ? UseKey.Use : isDaily ? UseKey.Daily : UseKey.Buy;
  ui.time.visible = Boolean(isDaily) && isOwned;
  if (isDaily) ui.time.text = `剩余:${TimeSystem.getTimeStr(SkinSystem.getLeftTime(id))}`;
}
