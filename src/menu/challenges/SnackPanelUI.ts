/*
 * Shows a cabinet with one place for each snack in SnackCfg, filled from the front with those the
 * player owns. Showing the window sets the list's length, asks for the icon atlas and writes the
 * two totals. Each place is then filled from the saved entry at its index, with the name looked up
 * through PokerSnackSystem.
 */
import { inkSoft, tone, white } from '../../art/drawing/palette';
import { disc, drawing } from '../../art/drawing/shapes';
import { listRow, plaque } from '../../art/panels/panels';
import { frame, paperCorners } from '../../art/ui/pieces';
import { ResSystem } from '../../core/loading/ResMgr';
import { SnackCfg } from '../../core/save/SnackCfg';
import { StorageData } from '../../core/save/StorageData';
import { BaseUI } from '../../core/windows/BaseUI';
import { UIClass } from '../../core/windows/DecorateFunction';
import { UIDef } from '../../core/windows/UIDef';
import type { Picture } from '../../engine';
import { com, list, loader, type Made, object, screen, text } from '../../gui';
import { PokerSnackSystem } from './PokerSnackSystem';

const countMark = () => drawing('count mark', [0, 0, 52, 52], () => disc(26, 26, 26, tone.berry.base));
const number = (caption: string, dx: number) =>
  com(
    { w: 300, h: 76, top: 204, dx, skin: (w, h) => plaque(w, h, 36) },
    { caption: text(caption, { left: 26, top: 0, bottom: 0, size: 30, color: inkSoft, strong: false }) },
  );

/** A place in the cabinet: empty, or with a juice and how many of it. */
const place = com(
  { w: 146, h: 196, pages: { key: 2, num: 2 }, skin: (w, h) => listRow(w, h - 6) },
  {
    empty: text('?', { left: 0, right: 0, top: 0, bottom: 6, size: 72, color: tone.off.base, on: { key: 0 } }),
    icon: loader({ w: 100, h: 120, top: 16, on: { key: 1 } }),
    name: text('', { left: 8, right: 8, bottom: 14, h: 40, size: 28, on: { key: 1 } }),
    mark: object({ w: 52, h: 52, right: -8, top: -10, skin: countMark, on: { num: 1 } }),
    num: text('', { w: 44, h: 52, right: -4, top: -10, size: 32, color: white, on: { num: 1 } }),
  },
);

export const content = com(
  { ...screen },
  {
    ...frame('零食柜', 'btnExit'),
    kinds: number('种类', -160),
    all: number('一共', 160),
    typeNum: text('', { w: 150, h: 76, top: 204, dx: -100, size: 40, color: tone.leaf.lip }),
    allNum: text('', { w: 150, h: 76, top: 204, dx: 220, size: 40, color: tone.orange.lip }),
    list: list(place, {
      w: 626,
      top: 290,
      bottom: 92,
      columns: 4,
      gap: 14,
      pad: 18,
      virtual: true,
      corners: paperCorners.untilEdge,
    }),
  },
);

/** The juices that the player has won. */
@UIClass()
export class SnackPanelUI extends BaseUI<typeof content> {
  /**
   * Undefined until the atlas has loaded; places filled before that have a name and a count but no
   * icon.
   */
  private pictures?: Readonly<Record<string, Picture>>;

  constructor() {
    super(UIDef.Pack.Game, UIDef.Res.UI.SnackPanelUI);
  }

  override onInit(): void {
    super.onInit();
    const { btnExit, list } = this.ui;
    btnExit.onClick(() => this.hide());
    list.renderItem = (i, item) => this.fillPlace(item, this.owned[i]);
  }
  override onShown(): void {
    const { list, allNum, typeNum } = this.ui;
    list.scrollTo(0);
    // As many places as there are kinds, not as many as are owned. With 3 owned out of 10, places
    // 0 to 2 get an entry and places 3 to 9 get undefined, which shows the question mark.
    list.count = SnackCfg.length;
    ResSystem.loadBundleRes('bundleCoinCompose', 'coinCompose/coinCompose', 'atlas', (_error, atlas) => {
      this.pictures = atlas;
      // The places may have been filled before the atlas came, so they are filled again to get
      // their icons.
      list.refresh();
    });
    allNum.text = `${PokerSnackSystem.mySnackNum()}个`;
    typeNum.text = `${this.owned.length}/${SnackCfg.length}`;
  }

  private get owned() {
    return StorageData.playerData?.ctInfoMap ?? [];
  }

  /** Juices stand in the order in which they first came. */
  private fillPlace({ pages, ui }: Made<typeof place>, entry?: { id: number; num: number }): void {
    // The list is virtual and uses its items again for other places, so both pages are set before
    // the early return. An item that held a snack would otherwise still show it in an empty place.
    pages.key = entry ? 1 : 0;
    // The count mark appears from two on; a single snack shows no number.
    pages.num = entry && entry.num > 1 ? 1 : 0;
    if (!entry) return;
    // A saved id that SnackCfg doesn't have is shown as the first snack, so that the place still
    // has a name and a path.
    const snack = PokerSnackSystem.getSnack(entry.id) ?? SnackCfg[0];
    ui.name.text = snack.name;
    ui.num.text = entry.num;
    ui.icon.icon = this.pictures?.[`icon${snack.path}`];
  }
}
