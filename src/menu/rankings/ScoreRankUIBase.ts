/*
 * Provides the layout and behaviour that the score rankings share; a subclass passes its window
 * name and its `ScoreRank`. Showing the window first offers the player's score for upload, then
 * asks for the list, and the callback draws it. The rows read `levelRankList` directly, so the
 * window keeps no copy of the entries. The static `Inst` marks an open window and is what lets
 * `draw` run.
 */
import trophy from '~icons/fluent-emoji-flat/trophy?raw';
import { inkSoft, tone } from '../../art/drawing/palette';
import { emoji } from '../../art/drawing/svg';
import { listRow } from '../../art/panels/panels';
import { frame, paperCorners, sentence } from '../../art/ui/pieces';
import { StorageData } from '../../core/save/StorageData';
import { BaseUI } from '../../core/windows/BaseUI';
import { UIDef, type WindowName } from '../../core/windows/UIDef';
import { com, list, loader, type Made, screen, text } from '../../gui';
import { anybody, showHead } from './headPictures';
import { rankFoot, rankPage, rankPages, rankPlace, rankRowHeight } from './rankPlace';
import type { ScoreEntry, ScoreRank } from './ScoreRank';

const foot = rankFoot;

/** A player; the title stands below the name where a ranking has titles. */
const row = com(
  { w: 626, h: rankRowHeight, pages: { mode: rankPages }, skin: (w) => listRow(w, rankRowHeight - 6) },
  {
    ...rankPlace('mode'),
    icon: loader({ w: 76, h: 76, left: 112, top: 14, icon: anybody }),
    name: text('', { left: 204, w: 220, top: 0, h: 104, size: 36, align: 'left' }),
    title: text('', { right: 150, w: 110, top: 0, h: 104, size: 32, color: tone.grape.base }),
    score: text('', { right: 28, w: 120, top: 0, h: 104, size: 44, align: 'right', color: tone.orange.lip }),
    noEnter: text('还没上榜', { right: 28, w: 170, top: 0, h: 104, size: 32, align: 'right', color: inkSoft }),
  },
);

export const scoreRankContent = (heading: string) =>
  com(
    { ...screen },
    {
      ...frame(heading, 'btnBack', { foot }),
      cup: loader({ w: 180, h: 180, dy: -130, icon: emoji('trophy', trophy, 180) }),
      nobody: sentence('排行榜还没开放', { w: 560, h: 120, dy: 40 }),
      levelList: list(row, {
        w: 626,
        top: 184,
        bottom: foot + 8,
        gap: 12,
        pad: 22,
        virtual: true,
        corners: paperCorners.untilLine,
      }),
      mine: text('我的排名', { w: 626, h: 40, bottom: foot - 54, size: 30, color: inkSoft, strong: false }),
      myItem: row.at({ bottom: foot - 168 }),
    },
  );

/** A ranking of players by score. */
export abstract class ScoreRankUIBase extends BaseUI<ReturnType<typeof scoreRankContent>> {
  /** Each ranking's window while it shows. */
  static Inst: ScoreRankUIBase | undefined;

  /**
   * Without `titleOf` the title column stays blank in every row.
   */
  constructor(
    name: WindowName,
    private readonly ranking: ScoreRank,
    /** The title that a score earns. */
    private readonly titleOf?: (score: number) => string,
  ) {
    super(UIDef.Pack.Majiang, name);
  }

  override onInit(): void {
    super.onInit();
    this.ui.btnBack.onClick(() => this.hide());
    // Runs per visible row, not per entry. Index 0 gives place 1 on the gold medal's page; index 7
    // gives place 8 on page 4, which shows the number.
    this.ui.levelList.renderItem = (i, item) => {
      const entry = this.ranking.levelRankList[i];
      item.pages.mode = rankPage(i);
      item.ui.rank.text = i + 1;
      this.fillRow(item, entry);
    };
  }

  override onShown(): void {
    // Must come before the list is asked for: `getLevelRankList` may call back at once, and `draw`
    // returns early while `Inst` is unset.
    this.windowClass.Inst = this;
    this.ranking.checkUploadScore();
    this.ranking.getLevelRankList(() => this.draw());
  }
  override onHide(): void {
    this.windowClass.Inst = undefined;
  }

  /**
   * Writing through the constructor gives each subclass its own `Inst`; assigning to
   * `ScoreRankUIBase.Inst` would make all rankings share one.
   */
  private get windowClass(): typeof ScoreRankUIBase {
    return this.constructor as typeof ScoreRankUIBase;
  }

  private draw(): void {
    if (!this.windowClass.Inst) return;
    const { levelList, cup, nobody, myItem } = this.ui;
    const { levelRankList } = this.ranking;
    levelList.count = levelRankList.length;
    // The cup and the notice stand in for the rows, so they show exactly when the list is empty.
    cup.visible = nobody.visible = !levelRankList.length;
    const mine = this.ranking.getMyRank();
    // `getMyRank` sets `sort` on the entry it returns, counted from 1. A player who is not in the
    // list gets a blank place.
    myItem.ui.rank.text = mine?.sort ?? '';
    this.fillRow(myItem, mine);
  }

  /**
   * Sets every field on each call, since a reused row still holds its last player. Without an
   * entry it shows the not-ranked text and the player's own id; an entry with an empty name falls
   * back to its uid.
   */
  private fillRow({ ui }: Made<typeof row>, entry?: ScoreEntry): void {
    const { noEnter, score, title, name, icon } = ui;
    showHead(icon, entry?.aUrl);
    noEnter.visible = !entry;
    score.text = entry?.score ?? '';
    title.text = entry ? (this.titleOf?.(entry.score) ?? '') : '';
    name.text = entry ? entry.nname || entry.uid : (StorageData.playerData.userId ?? '');
  }
}
