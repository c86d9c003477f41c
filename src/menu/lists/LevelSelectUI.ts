import { glyph } from '../../art/drawing/glyphs';
import { nextRing } from '../../art/panels/panels';
import { thick } from '../../art/ui/pieces';
import { GamingData } from '../../core/app/GamingData';
import { GameLevelState } from '../../core/catalogue/GameLevelState';
import { GameTypeDef } from '../../core/catalogue/GameTypeDef';
import { hasLevel } from '../../core/catalogue/levelLookup';
import { StorageData } from '../../core/save/StorageData';
import { UIClass } from '../../core/windows/DecorateFunction';
import { UIDef } from '../../core/windows/UIDef';
import { UIWind } from '../../core/windows/UIWind';
import { LevelSystem } from '../../flow/levels/LevelSystem';
import { button, com, list, loader, type Made, object, screen, text } from '../../gui';
import { GameDrive } from '../GameDrive';
import { LevelSelectUIBase, levelArrival, levelScreen, levelSheet } from './LevelSelectUIBase';
import { progressOf, showMainMenu, switchGame } from './listedGames';

const side = 146;

const [columns, gap, pad] = [4, 18, 24];
/** Up to so many levels count as few. */
const few = 12;
/** Where the levels lie, and how far the sheet reaches beyond them. */
const [top, bottom, rim] = [218, 70, 44];

/** One level, by its state: locked, open, won. */
const cell = button(
  {
    w: side,
    h: side,
    skin: thick('off'),
    pages: {
      c1: [{ grayed: true }, { skin: thick('sky') }, { skin: thick('sun') }],
      next: 2,
    },
  },
  {
    halo: object({
      w: side + 20,
      h: side + 20,
      left: -10,
      top: -10,
      skin: () => nextRing(side, side, 56),
      on: { next: 1 },
    }),
    title: text('', { left: 14, right: 14, top: 0, bottom: 14, size: 68 }),
    done: loader({ w: 46, h: 46, right: -4, bottom: 6, icon: glyph('done', 46), on: { c1: GameLevelState.Finished } }),
  },
);

export const content = com(
  { ...screen, moves: { arrive: levelArrival('sheet', 'list') } },
  {
    ...levelScreen,
    sheet: levelSheet,
    list: list(cell, { w: 674, top, bottom, columns, gap, pad, virtual: true, corners: [46, 46] }),
  },
);

export interface LevelRange {
  gameType: GameTypeDef;
  /** Given for a range of the main line. */
  minLevel?: number;
  maxLevel?: number;
  length?: number;
}

/** The levels of one game, or a range of the main line. */
@UIClass()
export class LevelSelectUI extends LevelSelectUIBase<typeof content> {
  declare data: LevelRange | null;
  /** The list stays where it was for the same game, until another level is the next one to win. */
  private lastGameType?: GameTypeDef;
  private lastPlace?: number;

  constructor() {
    super(UIDef.Res.UI.LevelSelectUI);
  }

  override onInit(): void {
    super.onInit();
    this.ui.list.renderItem = (i, row) => this.fillRow(row, this.firstLevel + i);
  }

  override onShown(): void {
    const { heading } = this.ui;
    const { gameType } = this;
    const { minLevel, maxLevel, length = 0 } = this.data ?? {};
    heading.text = this.isMain ? `第 ${minLevel}-${maxLevel} 关` : LevelSystem.titleOf(gameType);
    const count = this.isMain ? length : LevelSystem.getLevelTotalCount(gameType);
    this.fitColumns(count);
    this.showProgress(count);
    this.fitSheet();
    const place = LevelSystem.getGameTypeFirstUnlockLevelIndex(gameType);
    if (this.isMain || gameType !== this.lastGameType || place !== this.lastPlace) this.scroll(place, length);
    this.lastGameType = gameType;
    this.lastPlace = place;
    this.moves.arrive.play();
  }

  onClickBtnExit(): void {
    if (this.isMain) UIWind.show(UIDef.Urls.UI.MainLevelSelectUI);
    else showMainMenu();
    this.hide();
  }

  protected showProgress(rows = this.ui.list.count): void {
    this.ui.progress.text = progressOf(this.gameType);
    this.ui.list.count = rows;
  }
  protected override resized(): void {
    super.resized();
    if (this.contentPane) this.fitSheet();
  }

  /** A few levels stand three in a line, and so much larger that they fill the sheet's width. */
  private fitColumns(count: number): void {
    const { list } = this.ui;
    list.columns = count <= few ? columns - 1 : columns;
    list.scale = count <= few ? columns / (columns - 1) : 1;
  }

  /** The sheet ends below the last level, so that a few of them leave no empty paper. */
  private fitSheet(): void {
    const { sheet, list } = this.ui;
    const lines = Math.ceil(list.count / list.columns);
    list.height = Math.min((this.height - top - bottom) / list.scale, lines * (side + gap) - gap + 2 * pad);
    // It grows about its middle.
    list.y = top + ((list.scale - 1) * list.height) / 2;
    sheet.height = list.height * list.scale + rim;
  }

  private get gameType(): GameTypeDef {
    return this.data?.gameType ?? GamingData.curGameType!;
  }
  private get isMain(): boolean {
    return this.gameType === GameTypeDef.Main;
  }
  private get firstLevel(): number {
    return this.isMain ? (this.data?.minLevel ?? 1) : 1;
  }

  /** Brings the first level that isn't won yet into view. */
  private scroll(first: number, length: number): void {
    const place = length ? first % length : first;
    this.ui.list.scrollTo(length && place + 1 === length ? 0 : place);
  }

  private fillRow(row: Made<typeof cell>, level: number): void {
    const { isDebug, isUnlockAllLevels } = GameDrive.inst ?? {};
    const { gameType } = this;
    const exists = hasLevel(level, gameType);
    const saved = exists ? StorageData.getGameTypeLevelState(gameType, level) : GameLevelState.Lock;
    const state = isDebug && isUnlockAllLevels ? GameLevelState.Finished : saved;
    row.pages.c1 = state;
    row.pages.next = state === GameLevelState.Unlock ? 1 : 0;
    row.ui.title.font = `ui://Second/${state === GameLevelState.Unlock ? 'FontBlue' : 'FontYellow'}`;
    row.title = String(level).padStart(2, '0');
    row.onClick(() => {
      // The way to a place without a level says that there is none.
      if (state !== GameLevelState.Lock || !exists) switchGame(gameType, level, () => this.hide());
    });
  }
}
