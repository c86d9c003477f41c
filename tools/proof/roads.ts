import { GameHardAddConfig } from '../../src/core/catalogue/GameHardAddConfig.json';
import type { GameTypeDef } from '../../src/core/catalogue/GameTypeDef';
import { findLevel } from '../../src/core/catalogue/levelLookup';
import { MainUIGameConfigJson } from '../../src/core/catalogue/MainUIGameConfig.json';
import { stage } from '../../src/engine';
import type { Com, List } from '../../src/gui';
import { switchGame } from '../../src/menu/lists/listedGames';
import { open, part, press, row, tap, textOf } from '../../src/menu/windowTouches';
import type { Board } from './game';

/** The menus' lists of games, by the names of their parts. */
const lists = [
  {
    window: 'MainGameListUI',
    tabs: ['btnHot1', 'btnNew1', 'btnMore1', 'btnNewYear1'],
    list: 'mainGameList/list',
    title: 'name',
    games: MainUIGameConfigJson.List.map(({ gameType, name, showType }) => ({ kind: gameType, name, tab: showType })),
  },
  {
    window: 'GameHardAddUI',
    tabs: ['btnHot', 'btnNew', 'btnMore'],
    list: 'list',
    title: 'gameName',
    games: GameHardAddConfig.map(({ GameType, GameName, showType }) => ({
      kind: GameType,
      name: GameName,
      tab: showType,
    })),
  },
] as const;

/** Through the menus, to a game that stands in one of their lists. */
function menuRoad(kind: GameTypeDef): (() => void) | undefined {
  for (const { window, tabs, list: path, title, games } of lists) {
    const { name = '', tab } = games.find((game) => game.kind === kind) ?? {};
    if (!tab) continue;
    return () => {
      open(window);
      tap(part(window, tabs[tab - 1]));
      const list = part(window, `${path}${tab}`) as List<Com>;
      const names = Array.from({ length: list.count }, (_, i) => textOf(list.rowAt(i)!.getChild(title)!));
      list.scrollTo(names.indexOf(name));
      stage.run(0.1);
      press(list.rowAt(names.indexOf(name))!.getChild('btnStart')!);
      // The hard games begin at once, after the video that opens them.
      if (window === 'GameHardAddUI') return;
      stage.run(0.5);
      press(row('LevelSelectUI', 'list', 0));
    };
  }
  return undefined;
}

/** Whether a new player's way through the menus begins or ends here. */
export const isOnRoad = ({ kind, level }: Board): boolean =>
  (level === 1 && menuRoad(kind) !== undefined) || findLevel(level, kind)!.levelCfg.push !== undefined;

/** How a new player comes to a level: to the first ones of the menus' games by the game's row. */
export const roadTo = ({ kind, level }: Board): (() => void) =>
  (level === 1 && menuRoad(kind)) || (() => switchGame(kind, level, () => {}));
