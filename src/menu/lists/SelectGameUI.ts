/*
 * Lets the player pick a game from two tabbed lists and hands the choice to the level window. Two
 * catalogue tables supply the rows, brought to the same pairs of name and kind. The choice travels
 * through GamingData.curGameType, which must be set before the level window opens, since that
 * window reads its game from there.
 */
import { frame, paperCorners, tabs, thick } from '../../art/ui/pieces';
import { GameMoudle, GamingData } from '../../core/app/GamingData';
import { GameHardAddConfig } from '../../core/catalogue/GameHardAddConfig.json';
import type { GameTypeDef } from '../../core/catalogue/GameTypeDef';
import { MainUIGameConfigJson } from '../../core/catalogue/MainUIGameConfig.json';
import { BaseUI } from '../../core/windows/BaseUI';
import { UIClass } from '../../core/windows/DecorateFunction';
import { UIDef } from '../../core/windows/UIDef';
import { UIWind } from '../../core/windows/UIWind';
import { button, com, list, screen, text } from '../../gui';

const game = button(
  { w: 304, h: 108, skin: thick('paper') },
  { gameName: text('', { left: 20, right: 20, top: 0, bottom: 10, size: 42 }) },
);
/**
 * Both lists take the same place on the screen; the condition on c1 leaves one of them in view.
 */
const gamesOf = (tab: number) =>
  list(game, {
    w: 626,
    top: 284,
    bottom: 92,
    columns: 2,
    gap: 16,
    gapX: 18,
    pad: 22,
    corners: paperCorners.untilEdge,
    on: { c1: tab },
  });

export const content = com(
  { ...screen, pages: { c1: 2 } },
  {
    ...frame('选择游戏', 'btnBack', { head: 224 }),
    ...tabs('c1', { btnMore: '更多', btnHard: '难度' }),
    list1: gamesOf(0),
    list2: gamesOf(1),
  },
);

/** All listed games, to go to any of their levels. */
@UIClass()
export class SelectGameUI extends BaseUI<typeof content> {
  /**
   * The outer index is the tab. The two tables spell their fields differently, so both are mapped
   * to plain pairs that one renderItem can read.
   */
  private readonly games: readonly (readonly (readonly [name: string, kind: GameTypeDef])[])[] = [
    MainUIGameConfigJson.List.filter(({ showType }) => showType).map(({ name, gameType }) => [name, gameType]),
    GameHardAddConfig.filter(({ showType }) => showType).map(({ GameName, GameType }) => [GameName, GameType]),
  ];

  constructor() {
    super(UIDef.Pack.Main, UIDef.Res.UI.SelectGameUI);
  }

  override onInit(): void {
    super.onInit();
    const { btnBack, btnMore, btnHard } = this.ui;
    btnBack.onClick(() => this.hide());
    btnMore.onClick(() => this.showTab(0, GameMoudle.Old));
    btnHard.onClick(() => this.showTab(1, GameMoudle.Normal));
    this.lists.forEach((games, tab) => {
      games.renderItem = (i, row) => {
        const [name, kind] = this.games[tab][i];
        row.ui.gameName.text = name;
        row.onClick(() => this.choose(kind));
      };
    });
  }
  override onShown(): void {
    // The count gives a list its rows, and renderItem from onInit fills them out of the same
    // array, so the index stays in range.
    this.lists.forEach((games, tab) => {
      games.count = this.games[tab].length;
    });
  }

  /**
   * The order has to match that of games, because the tab number is the index into both.
   */
  private get lists() {
    return [this.ui.list1, this.ui.list2];
  }

  private showTab(tab: number, moudle: GameMoudle): void {
    // A press on the tab that is already open changes neither the page nor curGameMoudle.
    if (this.pages.c1 === tab) return;
    this.pages.c1 = tab;
    GamingData.curGameMoudle = moudle;
  }
  private choose(kind: GameTypeDef): void {
    GamingData.curGameType = kind;
    this.hide();
    UIWind.show(UIDef.Urls.UI.SelectLevelUI);
  }
}
