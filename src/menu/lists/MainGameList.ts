/*
 * Fills the four lists of the main menu and opens the chosen game's level selection. initGameList
 * sorts the games into tabs and sets the lengths of the lists, and fillRow then reads each row's
 * game from there. The lists are built anew when page c1 turns to 1, when all games are unlocked,
 * and when a record changes while the list is in the active tree.
 */
import type { mainGameList } from '../../art/ui/pieces';
import { App } from '../../core/app/App';
import { EventDef } from '../../core/app/EventDef';
import { QuonEventDef, QuonEventDispatcher } from '../../core/app/QuonEvent';
import type { GameTypeDef } from '../../core/catalogue/GameTypeDef';
import { type ListedGame, MainUIGameConfigJson, ShowType } from '../../core/catalogue/MainUIGameConfig.json';
import { StorageData } from '../../core/save/StorageData';
import { FGUIClass } from '../../core/windows/DecorateFunction';
import { UIDef } from '../../core/windows/UIDef';
import { UIWind } from '../../core/windows/UIWind';
import { LevelSystem } from '../../flow/levels/LevelSystem';
import { MainUIUtils } from '../../flow/levels/MainUIUtils';
import { Com, type List, type ShapeOf } from '../../gui';
import { UnlockAllGameSystem } from '../purse/UnlockAllGameSystem';
import { showStartKey } from './listedGames';
import { unlistedGames } from './unlistedGames';

/**
 * The order must match that of the lists getter, since a tab's index picks both its games and its
 * list.
 */
const tabs = [ShowType.Hot, ShowType.New, ShowType.More, ShowType.Dragon];
/**
 * Reversed as a copy, so that the shared table keeps its own order.
 */
const newestFirst = [...MainUIGameConfigJson.List].reverse();
type Row = ShapeOf<typeof mainGameList>['ui']['list1'] extends List<infer R> ? R : never;

/** The menu's games on four tabs, the newest of the table first; on the third, wins add what they have unlocked. */
@FGUIClass(UIDef.Urls.Com.MainGameList)
export class MainGameList extends Com<ShapeOf<typeof mainGameList>> {
  private games!: readonly ListedGame[][];

  override onConstruct(): void {
    this.lists.forEach((list, tab) => {
      list.renderItem = (i, row) => this.fillRow(row, this.games[tab][i]);
    });
    this.controller('c1')!.onChanged(() => this.pages.c1 === 1 && this.initGameList());
    App.inst.on(EventDef.UnlockAllGameType, this.initGameList, this);
    QuonEventDispatcher.on(QuonEventDef.recordChange, () => this.node.activeInTree && this.initGameList(), this);
  }
  override onDisable(): void {
    // Back to page 0, so that turning to page 1 next time is a change again and builds the lists
    // anew.
    this.pages.c1 = 0;
  }

  /** Shows the list of a tab from its beginning. */
  showGameList(tab: number): void {
    // Only turns to the tab and scrolls; the rows come from initGameList.
    this.pages.c2 = tab;
    this.lists[tab].scrollTo(0);
  }
  initGameList(): void {
    const unlocked = unlistedGames.filter(({ gameType }) => StorageData.getGameTypeUnlock(gameType));
    // Unlocked extra games are joined on after the table, so they stand at the end of their tab.
    // The games are set before the counts because the rows read them.
    this.games = tabs.map((tab) => [...newestFirst, ...unlocked].filter(({ showType }) => showType === tab));
    this.lists.forEach((list, tab) => {
      list.count = this.games[tab].length;
    });
  }

  private get lists(): readonly List<Row>[] {
    const { list1, list2, list3, list4 } = this.ui;
    return [list1, list2, list3, list4];
  }

  private fillRow({ ui }: Row, game: ListedGame): void {
    const { gameType, limitNum } = game;
    ui.name.text = LevelSystem.titleOf(gameType);
    MainUIUtils.setLoaderIcon(game, ui.icon);
    // A game with a limitNum is unlocked for good as soon as its row is filled. This has to come
    // before showStartKey, which would otherwise be given the old locked state.
    if (limitNum && !StorageData.getGameTypeUnlock(gameType)) StorageData.setGameTypeUnlock(gameType);
    showStartKey(ui, gameType, UnlockAllGameSystem.unLockBuff || StorageData.getGameTypeUnlock(gameType));
    ui.btnStart.onClick(() => this.open(gameType));
  }

  private open(kind: GameTypeDef): void {
    console.log('选择游戏 ======================== ', kind);
    // Without the menu's window there is nothing to hand over to the level selection, and the
    // click does nothing more.
    const window = UIWind.get(UIDef.Urls.UI.MainGameListUI);
    if (window) MainUIUtils.showGameLevelSelectUI(kind, window);
  }
}
