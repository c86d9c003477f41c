import { describe, expect, test } from 'vitest';
import { isIconLook } from '../src/art/panels/icons';
import { GameLevelConfigJson, type GameRecord } from '../src/flow/catalogue/GameLevelConfig.json';
import { GameTypeDef } from '../src/flow/catalogue/GameTypeDef';
import { LevelSystem } from '../src/flow/levels/LevelSystem';

/** These have always shared numbers: a bare number finds the board of the first one. */
const sharers = new Set(['31 35', '31 68', '33 34', '35 68', '71 90', '113 145', '150 157']);

const ownNumbers = ({ gameType, config }: GameRecord) =>
  config.flatMap((record) =>
    typeof record === 'object' && !record.arrayParam && record.gameType !== gameType ? [record.prefabId] : [],
  );

describe('what a game has to say of itself', () => {
  const untitled = LevelSystem.getGameTypeCNName(GameTypeDef.Main);

  const withLevels = GameLevelConfigJson.filter(({ config }) => config.length);
  test.each(withLevels.map((game) => [game.gameType, game] as const))('game %i', (kind, game) => {
    expect(GameTypeDef[kind], 'its number has a name in src/flow/catalogue/GameTypeDef.ts').toBeDefined();
    expect(isIconLook(game.icon ?? []), 'its list names an `icon` of parts that `npm run gallery` shows').toBe(true);
    if (kind !== GameTypeDef.Main)
      expect(LevelSystem.titleOf(kind), 'its list has a `title`, or a menu names it').not.toBe(untitled);
  });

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
});
