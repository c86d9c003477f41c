import { readdirSync } from 'node:fs';
import { basename, join } from 'node:path';
import { expect, test } from 'vitest';
import { iconParts, isIconLook } from '../src/art/panels/icons';
import { GameLevelConfigJson, type GameRecord } from '../src/core/catalogue/GameLevelConfig.json';
import { GameTypeDef } from '../src/core/catalogue/GameTypeDef';
import { LevelSystem } from '../src/flow/levels/LevelSystem';

/** What a list may say. The compiler keeps this whole, but looks for no misspelt names in the lists themselves. */
const fields: Record<keyof GameRecord | 'borrowed', true> = {
  gameType: true,
  title: true,
  icon: true,
  task: true,
  config: true,
  borrowed: true,
  firstUnlock: true,
  isLoop: true,
  isDefaultBgm: true,
  oneGame: true,
  back: true,
  place: true,
  changeUIBgIndex: true,
};

/** These have always shared numbers: a bare number finds the board of the first one. */
const sharers = new Set(['31 35', '31 68', '33 34', '35 68', '71 90', '113 145', '150 157']);

const untitled = LevelSystem.getGameTypeCNName(GameTypeDef.Main);

function iconFault(icon: readonly string[] = []): string[] {
  if (isIconLook(icon)) return [];
  const unknown = icon.slice(1).filter((part) => !iconParts.includes(part));
  const why = unknown.length ? `; there is no ${unknown.join(', ')}` : '';
  return [`needs an \`icon\`: a floor's tone and one or two parts that \`npm run gallery\` shows${why}`];
}

/** All that is missing at once, so that nobody has to ask again and again. */
function faultsOf(game: GameRecord): string[] {
  const { gameType, icon, config } = game;
  const faults = Object.keys(game).flatMap((name) => (name in fields ? [] : [`says \`${name}\`, which nobody reads`]));
  if (!(gameType in GameTypeDef)) faults.push('needs a name for its number in src/core/catalogue/GameTypeDef.ts');
  if (config.length) {
    faults.push(...iconFault(icon));
    const isNamed = gameType === GameTypeDef.Main || LevelSystem.titleOf(gameType) !== untitled;
    if (!isNamed) faults.push('needs a `title`, as no menu names it');
  }
  return faults.map((fault) => `The list of game ${gameType} ${fault}.`);
}

test('every folder of a game has a list', () => {
  const games = join(import.meta.dirname, '../src/games');
  const foldersIn = (path: string) =>
    readdirSync(path, { withFileTypes: true }).flatMap((entry) =>
      entry.isDirectory() ? [join(path, entry.name)] : [],
    );
  const unlisted = foldersIn(games)
    .flatMap(foldersIn)
    .filter((game) => basename(game) !== 'common' && !readdirSync(game).some((file) => file.endsWith('onfig.json.ts')));
  expect(unlisted, 'each needs a …Config.json.ts, as src/games/README.md tells').toEqual([]);
});

test('every list says what the menus need', () => {
  expect(GameLevelConfigJson.flatMap(faultsOf)).toEqual([]);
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
      const first = owner.get(number) ?? game.gameType;
      owner.set(number, first);
      const pair = `${first} ${game.gameType}`;
      if (first !== game.gameType && !sharers.has(pair)) shared.push(`board ${number} of games ${pair}`);
    }
  expect(shared).toEqual([]);
});
