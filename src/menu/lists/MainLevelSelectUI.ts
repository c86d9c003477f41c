/*
 * Lays out the levels of the main line as cards on pages that are turned sideways, with a row of
 * dots below. onShown works out the number of pages from the level total, and the list then has
 * each page filled through renderItem. fillRow splits a page into three ranges, and fillRange
 * decides from the stored wins whether a card is open and where a press on it leads. onUpdate
 * follows the list's current page to move the lit dot.
 */
import locked from '~icons/fluent-emoji-flat/locked?raw';
import { type ToneName, tone, white } from '../../art/drawing/palette';
import { disc, drawing } from '../../art/drawing/shapes';
import { emoji } from '../../art/drawing/svg';
import { pictureTile } from '../../art/panels/panels';
import { GameLevelState } from '../../core/catalogue/GameLevelState';
import { GameTypeDef } from '../../core/catalogue/GameTypeDef';
import { findLevel } from '../../core/catalogue/levelLookup';
import { ResSystem } from '../../core/loading/ResMgr';
import { DataConfig } from '../../core/save/DataConfig';
import { StorageData } from '../../core/save/StorageData';
import { CommonTipSystem } from '../../core/services/CommonTipSystem';
import { UIClass } from '../../core/windows/DecorateFunction';
import { UIDef } from '../../core/windows/UIDef';
import { UIWind } from '../../core/windows/UIWind';
import { LevelSystem } from '../../flow/levels/LevelSystem';
import { button, com, list, loader, type Made, type Skin, screen, text } from '../../gui';
import { GameDrive } from '../GameDrive';
import type { LevelRange } from './LevelSelectUI';
import { LevelSelectUIBase, levelArrival, levelScreen } from './LevelSelectUIBase';
import { progressOf, showMainMenu } from './listedGames';

const floors = (['sky', 'leaf', 'sun', 'pink', 'grape', 'orange', 'teal'] as const).map((name) => tone[name].hi);
/**
 * Takes the floor colour first and gives back a skin, so a card changes colour by being given
 * another skin.
 */
const card =
  (floor: string): Skin =>
  (w, h) =>
    pictureTile(w, h, floor, 84);
/** Of a closed range the games only shimmer through, with the lock in their middle. */
const picture = (i: number) =>
  loader({
    w: 104,
    h: 104,
    top: 44,
    dx: 122 * (i - 2),
    when: { c1: { 0: { alpha: i === 2 ? 0 : 0.4 }, 1: { alpha: 1 } } },
  });

/** A range of levels, with the games that come in it. Page 1: open. */
const range = (dy: number) =>
  button(
    { w: 646, h: 272, dy, skin: card(tone.off.hi), pages: { c1: 2 } },
    {
      title: text('', { left: 36, w: 300, bottom: 12, h: 84, size: 54, align: 'left' }),
      note: text('', { right: 36, w: 240, bottom: 12, h: 84, size: 30, align: 'right', strong: false }),
      lock: loader({ w: 96, h: 96, top: 48, icon: emoji('locked', locked, 96), on: { c1: 0 } }),
      game0: picture(0),
      game1: picture(1),
      game2: picture(2),
      game3: picture(3),
      game4: picture(4),
    },
  );
/**
 * The cards are 272 high and their middles 304 apart, which leaves 32 between them.
 */
const page = com({}, { upper: range(-304), middle: range(0), lower: range(304) });

/**
 * Both kinds of dot are drawn in the same 28 by 28 box, so the row keeps its spacing when the
 * radius goes from 9 to 13.
 */
const dotPicture = (colour: ToneName | undefined) =>
  drawing(`page dot ${colour}`, [0, 0, 28, 28], () =>
    disc(14, 14, colour ? 13 : 9, colour ? tone[colour].base : white),
  );
const dot = com({
  w: 28,
  h: 28,
  pages: { c1: [{ skin: () => dotPicture(undefined), alpha: 0.7 }, { skin: () => dotPicture('sun') }] },
});

/**
 * The list is virtual: a row may be filled again for another page, so filling has to set
 * everything that the former page may have left behind.
 */
export const content = com(
  { ...screen, moves: { arrive: levelArrival('list', 'bottomList') } },
  {
    ...levelScreen,
    list: list(page, { left: 0, right: 0, top: 200, bottom: 110, across: true, paged: true, virtual: true }),
    bottomList: list(dot, { h: 40, bottom: 48, across: true, gap: 14, anchor: [0.5, 0] }),
  },
);

const { Main } = GameTypeDef;

/** The main line in ranges, three to a page. A range opens when the level before it is won. */
@UIClass()
export class MainLevelSelectUI extends LevelSelectUIBase<typeof content> {
  /**
   * The page whose dot is lit. As -1 matches no page, setting it makes the next onUpdate go over
   * the dots again.
   */
  private seenPage = -1;
  /** The page of the level to win next, when the window was last shown. */
  private nextPage = -1;

  constructor() {
    super(UIDef.Res.UI.MainLevelSelectUI);
  }

  override onInit(): void {
    super.onInit();
    this.ui.heading.text = '主线闯关';
    this.ui.list.renderItem = (i, row) => this.fillRow(row, i);
  }

  override onShown(): void {
    const { list, bottomList } = this.ui;
    // Taking 1 off keeps the last level of a page on that page. With ranges of 20 a page holds 60
    // levels, so level 60 gives page 0 and level 61 gives page 1.
    const nextPage = Math.floor((StorageData.getGameTypeCurLevel(Main) - 1) / (3 * this.size));
    console.log('查看主线一共有多少关', this.levels);
    const pages = Math.ceil(this.levels / (3 * this.size));
    // The number is passed on because list.count still holds the value of the last showing.
    this.showProgress(pages);
    bottomList.count = pages;
    // The row is made as wide as its dots, so that its anchor at 0.5 centres them: three pages
    // give 28 * 3 + 14 * 2 = 112.
    bottomList.width = 28 * pages + bottomList.gap * (pages - 1);
    bottomList.x = this.width / 2;
    this.seenPage = -1;
    // Who only looks about finds the list as it was left; who has won his way to another page is shown that one.
    if (nextPage !== this.nextPage) list.scrollTo(nextPage);
    this.nextPage = nextPage;
    this.moves.arrive.play();
  }

  /** Lights the dot of the page in view. */
  override onUpdate(): void {
    const { list, bottomList } = this.ui;
    // This runs on every update, so the dots are gone through only after the page has changed.
    if (!this.isShowing || list.currentPage === this.seenPage) return;
    this.seenPage = list.currentPage;
    for (let i = 0; i < bottomList.count; i++) bottomList.rowAt(i)!.page = i === this.seenPage ? 1 : 0;
  }

  onClickBtnExit(): void {
    showMainMenu();
    this.hide();
  }

  /**
   * onShown passes a new number of pages; a call without one renews the text and keeps the list's
   * count.
   */
  protected showProgress(rows = this.ui.list.count): void {
    this.ui.progress.text = progressOf(Main);
    this.ui.list.count = rows;
  }

  private get levels(): number {
    return LevelSystem.getLevelTotalCount(Main);
  }
  /** Levels in a range. */
  private get size(): number {
    return DataConfig.inst.MainLevelOffset;
  }

  /**
   * With 70 levels in ranges of 20, page 1 holds the indices 3 to 5. Index 3 covers 61 to 70, cut
   * short by the total; index 4 would begin at 81, so its card is hidden, and index 5 likewise.
   */
  private fillRow({ ui }: Made<typeof page>, number: number): void {
    [ui.upper, ui.middle, ui.lower].forEach((key, i) => {
      const index = 3 * number + i;
      const minLevel = index * this.size + 1;
      const maxLevel = Math.min(minLevel + this.size - 1, this.levels);
      key.visible = minLevel <= this.levels;
      if (key.visible) this.fillRange(key, index, minLevel, maxLevel);
    });
  }

  private fillRange(key: Made<typeof page>['ui']['upper'], index: number, minLevel: number, maxLevel: number): void {
    const length = maxLevel - minLevel + 1;
    const all = Array.from({ length }, (_, i) => minLevel + i);
    const isWon = (level: number) => StorageData.getGameTypeLevelState(Main, level) === GameLevelState.Finished;
    // The first range is open from the start. A later one asks for a single win, that of the level
    // just before it: 21-40 needs level 20, however many of 1 to 19 are still missing.
    const isOpen = index === 0 || isWon(minLevel - 1) || this.opensAll;
    key.page = isOpen ? 1 : 0;
    key.skin = card(isOpen ? floors[index % floors.length] : tone.off.hi);
    key.title = length === 1 ? String(minLevel) : `${minLevel}-${maxLevel}`;
    const won = all.filter(isWon).length;
    key.ui.note.text = !isOpen ? '还没解锁' : won < length ? `已过 ${won} / ${length} 关` : '全部通过';
    this.showGames(key, all);
    key.onClick(() => {
      const data: LevelRange = { gameType: Main, minLevel, maxLevel, length };
      // This window is hidden by the callback handed to show, not ahead of the call.
      if (isOpen) UIWind.show(UIDef.Urls.UI.LevelSelectUI, data, () => this.hide());
      else CommonTipSystem.showCommonTip('请通关前置关卡！');
    });
  }

  /**
   * Both flags must be set. Without a GameDrive instance the empty object leaves them undefined,
   * and the answer is false.
   */
  private get opensAll(): boolean {
    const { isDebug, isUnlockAllLevels } = GameDrive.inst ?? {};
    return Boolean(isDebug && isUnlockAllLevels);
  }

  /** The first games that the levels come from. */
  private showGames(key: Made<typeof page>['ui']['upper'], levels: readonly number[]): void {
    // The array also marks this filling of the card. Each filling makes a new one, so comparing
    // identity tells a picture that arrives late whether the card has moved on to another range.
    key.data = levels;
    const { ui } = key;
    // Each kind is kept once, in the order in which the levels first bring it; a level that isn't
    // found adds nothing.
    const kinds = new Set(levels.flatMap((level) => findLevel(level, Main)?.realGameType ?? []));
    // Places are taken from the middle outwards: two kinds fill game2 and game1, and a sixth kind
    // is left out. On a closed card the first kind's picture is thus the transparent one behind
    // the lock.
    const icons = [ui.game2, ui.game1, ui.game3, ui.game0, ui.game4];
    icons.forEach((icon, i) => {
      // Emptied before loading, or a place would show the former range's picture while it waits or
      // when no kind is left for it.
      icon.icon = undefined;
      const kind = [...kinds][i];
      if (kind === undefined) return;
      ResSystem.loadBundleRes('resources', `sprite/kind/${kind}`, 'picture', (_error, found) => {
        // The card may stand for another range by now.
        if (key.data === levels) icon.icon = found;
      });
    });
  }
}
