/*
 * Keeps the folders under src/games and the level records in step. Two tests read the folders and
 * sources themselves, as a forgotten list or a list without its type check would raise no error by
 * itself. The other two walk GameLevelConfigJson for games without a title and for board numbers
 * that two games claim.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { basename, join } from 'node:path';
import { expect, test } from 'vitest';
import { GameLevelConfigJson, type GameRecord } from '../src/core/catalogue/GameLevelConfig.json';
import { GameTypeDef } from '../src/core/catalogue/GameTypeDef';
import { LevelSystem } from '../src/flow/levels/LevelSystem';

/** These have always shared numbers: a bare number finds the board of the first one. */
const sharers = new Set(['31 35', '31 68', '33 34', '35 68', '71 90', '113 145', '150 157']);

const games = join(import.meta.dirname, '../src/games');
const isList = (file: string) => file.endsWith('onfig.json.ts');

test('every folder of a game has a list', () => {
  const foldersIn = (path: string) =>
    readdirSync(path, { withFileTypes: true }).flatMap((entry) =>
      entry.isDirectory() ? [join(path, entry.name)] : [],
    );
  // Games lie two folders deep, so foldersIn runs twice: once for the groups, once for the games
  // in them.
  const unlisted = foldersIn(games)
    .flatMap(foldersIn)
    .filter((game) => basename(game) !== 'common' && !readdirSync(game).some(isList));
  expect(unlisted, 'each needs a …Config.json.ts, as src/games/README.md tells').toEqual([]);
});

test('the compiler knows what every list may say', () => {
  const unchecked = readdirSync(games, { recursive: true, encoding: 'utf8' })
    .filter(isList)
    .filter((file) => !/ satisfies \w+(\[\])?;\s*$/.test(readFileSync(join(games, file), 'utf8')));
  expect(unchecked, 'each ends in `satisfies GameList`, or it passes with an icon that nobody has').toEqual([]);
});

test('every game with levels has a name', () => {
  // The title of Main serves as the mark of a game without one: whoever has levels and gets the
  // same title is nameless.
  const untitled = LevelSystem.getGameTypeCNName(GameTypeDef.Main);
  const nameless = GameLevelConfigJson.filter(
    ({ gameType, config }) =>
      config.length && gameType !== GameTypeDef.Main && LevelSystem.titleOf(gameType) === untitled,
  );
  expect(
    nameless.map(({ gameType }) => gameType),
    'each needs a `title` in its list, as no menu names it',
  ).toEqual([]);
});

const ownNumbers = ({ gameType, config }: GameRecord) =>
  config.flatMap((record) =>
    typeof record === 'object' && !record.arrayParam && record.gameType !== gameType ? [record.prefabId] : [],
  );

test('no two games have boards of one number', () => {
  const owner = new Map<number, GameTypeDef>();
  const shared: string[] = [];
  for (const game of GameLevelConfigJson)
    for (const number of ownNumbers(game)) {
      // The first game in the list keeps the number, so pairs read in list order: '31 35' excuses
      // 35 taking a board of 31, but not the reverse.
      const first = owner.get(number) ?? game.gameType;
      owner.set(number, first);
      const pair = `${first} ${game.gameType}`;
      if (first !== game.gameType && !sharers.has(pair)) shared.push(`board ${number} of games ${pair}`);
    }
  expect(shared).toEqual([]);
});
