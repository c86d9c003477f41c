/*
 * Pins the catalogue as a whole: how many kinds and levels it has, a few sample records, the
 * numbers of the main line and the icons. The totals are fixed, so adding or removing levels on
 * purpose means changing them here too.
 */
import { expect, test } from 'vitest';
import { GameLevelConfigJson } from './GameLevelConfig.json';
import { GameTypeDef } from './GameTypeDef';
import type { LevelRecord } from './levelRecords';

const listOf = (kind: GameTypeDef) => GameLevelConfigJson.find(({ gameType }) => gameType === kind)!.config;

test('the catalogue holds every kind and all their levels', () => {
  expect(GameLevelConfigJson).toHaveLength(181);
  expect(GameLevelConfigJson.filter(({ isLoop }) => isLoop)).toHaveLength(49);
  expect(GameLevelConfigJson.filter(({ config }) => !config.length).map(({ gameType }) => gameType)).toEqual([
    8, 15, 20, 22, 30, 40,
  ]);
  // Bare number lists and empty lists drop out because their first entry is no object.
  const own = GameLevelConfigJson.filter(
    ({ gameType, config }) =>
      typeof config[0] === 'object' && !(gameType === 163 || (gameType >= 165 && gameType <= 170)),
  );
  expect(own.reduce((sum, { config }) => sum + config.length, 0)).toBe(5395);
});

// Levels count from 1, so level 8 is read at index 7. Only the listed fields are compared. The
// last row expects a gameType on the record, which borrowedRecords adds to its copies.
test.each([
  [GameTypeDef.LineHome, 1, { folder: 'lineHome', prefabId: 28446 }],
  [GameTypeDef.MainScrew, 8, { folder: 'screw', bundle: 'bundleScrew', prefabId: 99999, arrayParam: [19, 20] }],
  [GameTypeDef.Majiang, 1, { prefabId: 99999, arrayParam: [1] }],
  [GameTypeDef.NewYearDragon3, 8, { gameType: GameTypeDef.FullBall, arrayParam: [37, 38] }],
])('kind %i, level %i', (kind, level, record) => {
  expect(listOf(kind)[level - 1] as LevelRecord).toMatchObject(record);
});

test('the main line has 388 places, and every number names a level', () => {
  const numbers = listOf(GameTypeDef.Main) as readonly number[];
  // 388 places with 370 different numbers: 18 places repeat a level.
  expect([numbers.length, new Set(numbers).size]).toEqual([388, 370]);
  // Bare numbers become 0 here, so the main line can't vouch for its own entries.
  const known = new Set(
    GameLevelConfigJson.flatMap(({ config }) =>
      config.map((record) => (typeof record === 'object' ? record.prefabId : 0)),
    ),
  );
  expect(numbers.filter((number) => !known.has(number))).toEqual([]);
});

test('every kind of game stands in the catalogue once, with an icon that no other kind has', () => {
  const kinds = Object.values(GameTypeDef).filter((kind) => typeof kind === 'number');
  // The sort is needed because the catalogue has 114 and 115 in swapped places.
  expect(GameLevelConfigJson.map(({ gameType }) => gameType).sort((a, b) => a - b)).toEqual(kinds);
  const looks = GameLevelConfigJson.map(({ icon }) => icon.join(' '));
  expect(looks.filter((look, i) => looks.indexOf(look) !== i)).toEqual([]);
});
