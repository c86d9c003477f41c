/*
 * Lists the provinces by how many people play, with the player's own province in a separate row
 * below. Showing the window hides the old rows and asks `RankAreaSystem` for the ranking; its
 * callback leads to `draw`, which fills list rows and own row through the same `fill`.
 */
import { inkSoft, tone } from '../../art/drawing/palette';
import { listRow } from '../../art/panels/panels';
import { frame, paperCorners, round } from '../../art/ui/pieces';
import { BaseUI } from '../../core/windows/BaseUI';
import { UIClass } from '../../core/windows/DecorateFunction';
import { UIDef } from '../../core/windows/UIDef';
import { UIWind } from '../../core/windows/UIWind';
import { com, list, type Made, screen, text } from '../../gui';
import { type AreaEntry, RankAreaSystem } from './RankAreaSystem';
import { provinces } from './RankCfg';
import { rankFoot, rankPage, rankPages, rankPlace, rankRowHeight } from './rankPlace';

const foot = rankFoot;

const row = com(
  { w: 626, h: rankRowHeight, pages: { rank: rankPages }, skin: (w) => listRow(w, rankRowHeight - 6) },
  {
    ...rankPlace('rank'),
    name: text('', { left: 118, w: 250, top: 0, h: 104, size: 42, align: 'left' }),
    num: text('', { right: 28, w: 210, top: 0, h: 104, size: 38, align: 'right', color: tone.sky.lip }),
  },
);

/**
 * Measured from the lower edge with `foot` 268: the list ends at 276, the caption spans 214 to
 * 254, and the own row spans 100 to 210, so none overlap.
 */
export const content = com(
  { ...screen },
  {
    ...frame('全国排行', 'btnBack', { foot }),
    btnInfo: round('sky', 'question', { top: 36, h: 100, dx: -311 }),
    list: list(row, {
      w: 626,
      top: 184,
      bottom: foot + 8,
      gap: 12,
      pad: 22,
      virtual: true,
      corners: paperCorners.untilLine,
    }),
    tip: text('我的地区', { w: 626, h: 40, bottom: foot - 54, size: 30, color: inkSoft, strong: false }),
    myItem: row.at({ bottom: foot - 168 }),
  },
);

/** How many people of each province play today. */
@UIClass()
export class RankUI extends BaseUI<typeof content> {
  /** The window while it shows. */
  static Inst: RankUI | undefined;

  constructor() {
    super(UIDef.Pack.Main, UIDef.Res.UI.RankUI);
  }

  override onInit(): void {
    super.onInit();
    const { btnBack, btnInfo } = this.ui;
    btnBack.onClick(() => this.hide());
    btnInfo.onClick(() => UIWind.show(UIDef.Urls.UI.RankTipUI));
  }

  override onShown(): void {
    RankUI.Inst = this;
    const { list, tip, myItem } = this.ui;
    list.visible = tip.visible = myItem.visible = false;
    // An answer that comes after the window has closed must draw nothing.
    RankAreaSystem.getAreaRank(() => this.isShowing && this.draw());
  }
  override onHide(): void {
    RankUI.Inst = undefined;
  }

  private draw(): void {
    const { list, tip, myItem } = this.ui;
    // Hides the imported table of the same name inside this method; `fill` still reads the
    // imported one.
    const provinces = RankAreaSystem.getAreaRankList();
    list.renderItem = (i, item) => fill(item, provinces[i], i + 1, rankPage(i));
    list.visible = true;
    list.count = provinces.length;
    const mine = RankAreaSystem.myAreaInfo;
    if (!mine) return;
    tip.visible = myItem.visible = true;
    // Page 0 shows the place as a number even for places 1 to 3, where a list row would show a
    // medal.
    fill(myItem, mine, mine.rank!, 0);
  }
}

function fill({ ui, pages }: Made<typeof row>, { provinceid, source }: AreaEntry, place: number, page: number): void {
  pages.rank = page;
  ui.rank.text = place;
  // Province ids count from 1: id 29 reads entry 28.
  ui.name.text = provinces[provinceid - 1][0];
  ui.num.text = `${source}人`;
}
