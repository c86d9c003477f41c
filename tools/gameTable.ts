import { readFileSync } from 'node:fs';
import { relative } from 'node:path';
import { GameLevelConfigJson, type GameRecord, gamePlaces } from '../src/core/catalogue/GameLevelConfig.json';
import { GameTypeDef } from '../src/core/catalogue/GameTypeDef';
import { hasLevel } from '../src/core/catalogue/levelLookup';
import { LevelSystem } from '../src/flow/levels/LevelSystem';
import { classicGames } from '../src/store/panel/classicGames';
import { panelTiles } from '../src/store/panel/panelTiles';

export const tableFile = 'docs/GAMES.md';

/** The comment over a bundle says what its game is about. */
function lineOf(place: string): string | undefined {
  const text = readFileSync(`src/${place}/bundle.ts`, 'utf8');
  return /\/\*\* (.*) \*\/\nexport default /.exec(text)?.[1];
}

/** The folder of the game that all levels of a list come from; none for lists of many games' levels. */
export function placeOf({ gameType, config: [first] }: GameRecord): string | undefined {
  if (typeof first !== 'object' || GameTypeDef[gameType]?.startsWith('NewYear')) return undefined;
  const found = [...gamePlaces].find(([, names]) => names.has(first.folder));
  return found && `games/${found[0]}`;
}

/** Puts the number of a game for its folder's name or path: "lineHome:7" is "52:7". Any other word stays as it is. */
export function byNumber(word: string): string {
  const [, named, levels = ''] = /^(.*?)(:[\d,-]+)?$/.exec(word)!;
  const folder = relative('', named).replaceAll('\\', '/');
  const game = GameLevelConfigJson.find((one) => {
    const place = placeOf(one);
    return place && `/src/${place}`.endsWith(`/${folder}`);
  });
  return game ? `${game.gameType}${levels}` : word;
}

/** The same the other way: the end of the path of a game's folder, for its number, name or path. */
export function folderOf(word: string): string {
  const game = GameLevelConfigJson.find(({ gameType }) => `${gameType}` === word);
  return (game && placeOf(game)) ?? relative('', word).replaceAll('\\', '/');
}

/** To a page that `npm start` shows. */
const link = (page: string) => `[${page.slice(page.indexOf('?'))}](http://localhost:5173/${page})`;

function rowOf(game: GameRecord): { group: string; row: string } {
  const { gameType, config, task } = game;
  // Some places of festival lists have none.
  const levels = config.map((_, i) => i + 1).filter((level) => hasLevel(level, gameType));
  const place = placeOf(game);
  const name = LevelSystem.titleOf(gameType);
  const cells = [
    gameType,
    place ? `[${name}](../src/${place})` : name,
    (place ? lineOf(place) : 'Levels of many games, one after the other.') ?? task ?? '',
    levels.length,
    link(`?type=${gameType}&level=${levels[0]}`),
  ];
  return { group: place?.split('/')[1] ?? 'mixed', row: `| ${cells.join(' | ')} |` };
}

function classicRows(): string[] {
  return [...new Set(Object.values(classicGames).map(({ folder }) => folder))].map((folder) => {
    const tiles = panelTiles.filter(
      (tile) => 'game' in tile && typeof tile.game === 'string' && classicGames[tile.game].folder === folder,
    );
    const name = `[${tiles.map(({ title }) => title).join('、')}](../src/classic/${folder})`;
    return `| ${name} | ${lineOf(`classic/${folder}`)} | ${link(`tools/pages/classic.html?game=${folder}`)} |`;
  });
}

const head = (...titles: string[]) => [`| ${titles.join(' | ')} |`, `|${' --- |'.repeat(titles.length)}`];

/** Every kind of game that has levels, in the groups of its folders. */
export function gameTable(): string {
  const rows = GameLevelConfigJson.filter(({ config }) => config.length).map(rowOf);
  const groups = new Set(['mixed', ...rows.map(({ group }) => group).sort()]);
  return [
    '# All games',
    '',
    'Written by `npm run games`. Addresses are those of `npm start`; each opens the first level.',
    ...[...groups].flatMap((group) => [
      '',
      `## ${group[0].toUpperCase()}${group.slice(1)}`,
      '',
      ...head('kind', 'name', 'what to do', 'levels', 'address'),
      ...rows.filter((one) => one.group === group).map(({ row }) => row),
    ]),
    '',
    '## Classic',
    '',
    'The start panel leads to them; an address shows one alone.',
    '',
    ...head('name', 'what to do', 'address'),
    ...classicRows(),
    '',
  ].join('\n');
}
