import { stage } from '../../src/engine';
import { GameHardAddConfig } from '../../src/flow/catalogue/GameHardAddConfig.json';
import type { GameTypeDef } from '../../src/flow/catalogue/GameTypeDef';
import { findLevel } from '../../src/flow/catalogue/levelLookup';
import { MainUIGameConfigJson, type ShowType } from '../../src/flow/catalogue/MainUIGameConfig.json';
import type { Com, List } from '../../src/gui';
import { switchGame } from '../../src/menu/lists/listedGames';
import { open, part, press, row, tap, textOf } from '../../src/menu/windowTouches';
import type { Board } from './game';

/** A game's row in one of the menu's lists. */
interface Listed {
  name: string;
  tab: ShowType;
}
const listed = MainUIGameConfigJson.List.map(({ gameType, name, showType }) => [gameType, name, showType] as const);
const hard = GameHardAddConfig.map(({ GameType, GameName, showType }) => [GameType, GameName, showType] as const);
const rowIn = (rows: typeof listed, kind: GameTypeDef): Listed | undefined => {
  const [, name, tab] = rows.find(([of]) => of === kind) ?? [];
  return name && tab ? { name, tab } : undefined;
};

/** The key that starts the game of this name, brought into sight. */
function startKeyOf(window: 'MainGameListUI' | 'GameHardAddUI', path: string, title: string, name: string): Com {
  const list = part(window, path) as List<Com>;
  const names = Array.from({ length: list.count }, (_, i) => textOf(list.rowAt(i)!.getChild(title)!));
  list.scrollTo(names.indexOf(name));
  stage.run(0.1);
  return list.rowAt(names.indexOf(name))!.getChild('btnStart') as Com;
}

function throughGameList({ name, tab }: Listed): void {
  open('MainGameListUI');
  tap(part('MainGameListUI', ['btnHot1', 'btnNew1', 'btnMore1', 'btnNewYear1'][tab - 1]));
  tap(startKeyOf('MainGameListUI', `mainGameList/list${tab}`, 'name', name));
  press(row('LevelSelectUI', 'list', 0));
}
/** The game is still locked: its key asks for a video. */
function throughHardList({ name, tab }: Listed): void {
  open('GameHardAddUI');
  tap(part('GameHardAddUI', ['btnHot', 'btnNew', 'btnMore'][tab - 1]));
  press(startKeyOf('GameHardAddUI', `list${tab}`, 'gameName', name));
}

/** Through the menus, to a game that stands in one of their lists. */
function menuRoad(kind: GameTypeDef): (() => void) | undefined {
  const [easy, difficult] = [rowIn(listed, kind), rowIn(hard, kind)];
  return (easy && (() => throughGameList(easy))) ?? (difficult && (() => throughHardList(difficult)));
}

/** Whether a new player's way through the menus begins or ends here. */
export const isOnRoad = ({ kind, level }: Board): boolean =>
  (level === 1 && menuRoad(kind) !== undefined) || findLevel(level, kind)!.levelCfg.push !== undefined;

/** How a new player comes to a level: to the first ones of the menus' games by the game's row. */
export const roadTo = ({ kind, level }: Board): (() => void) =>
  (level === 1 && menuRoad(kind)) || (() => switchGame(kind, level, () => {}));
