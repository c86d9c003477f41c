/*
 * Checks the finished catalogue against numbers written down by hand, so that a level or game lost
 * or doubled by an edit is noticed. The tests read the catalogue as the program builds it on
 * import, look levels up through `findLevel`, and feed the list parsers broken text. Nothing here
 * changes the shared lists. Whoever adds games, levels or main line places has to update the
 * expected figures too.
 */
import { expect, test } from 'vitest';
import { GameLevelConfigJson } from './GameLevelConfig.json';
import { GameTypeDef } from './GameTypeDef';
import { findLevel } from './levelLookup';
import { type LevelRecord, levelRecords, numbersOf, stageRecords } from './levelRecords';
import { MainLevelConfigJson } from './MainLevelConfig.json';

const listOf = (kind: GameTypeDef) => GameLevelConfigJson.find(({ gameType }) => gameType === kind)!.config;

test('the catalogue holds every kind and all their levels', () => {
  // Counts only records that a game has of its own: lists of bare numbers and the seven kinds
  // named by number are left out, so that no level counts twice.
  const own = GameLevelConfigJson.filter(
    ({ gameType, config }) =>
      typeof config[0] === 'object' && !(gameType === 163 || (gameType >= 165 && gameType <= 170)),
  );
  const counts = {
    games: GameLevelConfigJson.length,
    endless: GameLevelConfigJson.filter(({ isLoop }) => isLoop).length,
    levels: own.reduce((sum, { config }) => sum + config.length, 0),
  };
  expect(counts, 'whoever adds a game or levels counts them here').toEqual({ games: 181, endless: 49, levels: 5395 });
  // These kinds have lists without a single level; the order is the catalogue's own.
  expect(GameLevelConfigJson.filter(({ config }) => !config.length).map(({ gameType }) => gameType)).toEqual([
    8, 15, 20, 22, 30, 40,
  ]);
  // `recordOf` fills in false where a game says nothing, so `toBe` can compare with a plain
  // boolean.
  const unlocked = [GameTypeDef.Main, GameTypeDef.MjongCompose];
  for (const { gameType, firstUnlock } of GameLevelConfigJson) expect(firstUnlock).toBe(unlocked.includes(gameType));
});

test.each([
  [GameTypeDef.LineHome, 1, { folder: 'lineHome', prefabId: 28446 }],
  [GameTypeDef.MainScrew, 8, { folder: 'screw', bundle: 'bundleScrew', prefabId: 99999, arrayParam: [19, 20] }],
  [GameTypeDef.Majiang, 1, { prefabId: 99999, arrayParam: [1] }],
  [GameTypeDef.NewYearDragon3, 8, { gameType: GameTypeDef.FullBall, arrayParam: [37, 38] }],
])('kind %i, level %i', (kind, level, record) => {
  // Level 8 is at index 7. Only the fields named in the table are compared, so texts may change
  // freely.
  expect(listOf(kind)[level - 1] as LevelRecord).toMatchObject(record);
});

const place = { folder: 'some', bundle: 'some' };
test.each([
  ['a space for a comma', '57010 206911', () => levelRecords(place, '57001,57010 206911')],
  ['a run backwards', '9-3', () => numbersOf('1,9-3')],
  ['no number at the end', '', () => numbersOf('1,')],
  ['a stage without a number', '', () => stageRecords(place, '1-4,21+')],
])('a list with %s names what it can’t read', (_, run, read) => {
  // The message quotes the run that failed. '1,' splits into '1' and an empty run, and '21+'
  // likewise leaves an empty part, hence the empty quotes.
  expect(read).toThrow(`"${run}"`);
});

test.each<[game: string, first: number, last: number, runs: string, twice: number[]]>([
  ['islands', 10001, 10269, '10002-10024,10026-10054', [10050]],
  ['the one shot', 18001, 18125, '18001-18054', [18010, 18017, 18024]],
  ['duels', 21001, 21090, '21001-21025', [21002]],
  ['sorting', 26001, 26165, '26001-26007,26009-26021,26031-26040,26061-26065,26081-26090', []],
  ['charging', 67001, 67009, '67001-67009', []],
])('on the main line stand of %s the numbers that are played there', (_, first, last, runs, twice) => {
  // `filter` makes a new array, so the sorting below doesn't reorder the main line itself.
  const played = MainLevelConfigJson.filter((number) => number >= first && number <= last);
  // `twice` adds numbers that have a second place: 18001-18054 are 54 numbers, and with three
  // repeats they fill 57 places.
  expect(played.sort((a, b) => a - b)).toEqual([...numbersOf(runs), ...twice].sort((a, b) => a - b));
});

test('on the main line some numbers have their own places', () => {
  const places = [7, 21, 37, 47, 52, 55, 59, 63, 65, 69, 71, 79, 86, 94, 102, 107];
  // Places count from 1: place 7 is index 6 and holds 26273.
  expect(places.map((place) => MainLevelConfigJson[place - 1])).toEqual([
    26273, 26608, 67001, 67002, 30251, 67003, 30119, 67004, 21003, 40010, 67005, 67006, 67007, 67008, 67009, 40005,
  ]);
  expect(MainLevelConfigJson).toEqual(expect.arrayContaining([48005, 44008]));
  const kinds = MainLevelConfigJson.map((_, i) => findLevel(i + 1, GameTypeDef.Main)?.realGameType);
  const { DrawACircle, BrainCollect, DrawlineClassify } = GameTypeDef;
  // With undefined in the list, a place whose number finds no level fails here as well as one of
  // the three kinds.
  expect(kinds.filter((kind) => [undefined, DrawACircle, BrainCollect, DrawlineClassify].includes(kind))).toEqual([]);
  const firstTen = Array.from({ length: 10 }, (_, i) => findLevel(i + 1, GameTypeDef.Main)!.levelCfg);
  expect(firstTen.filter(({ push }) => push !== undefined).length, 'offers in the first ten levels').toBe(1);
});

test('the main line has 388 places, and every number names a level', () => {
  const numbers = listOf(GameTypeDef.Main) as readonly number[];
  // 388 places with 370 different numbers: 18 places repeat a number that stands elsewhere on the
  // line.
  expect([numbers.length, new Set(numbers).size]).toEqual([388, 370]);
  const known = new Set(
    GameLevelConfigJson.flatMap(({ config }) =>
      config.map((record) => (typeof record === 'object' ? record.prefabId : 0)),
    ),
  );
  expect(numbers.filter((number) => !known.has(number))).toEqual([]);
});

test('every kind of game stands in the catalogue once, with an icon that no other kind has', () => {
  // A numeric enum also holds its names as values, which the filter drops. The numbers keep their
  // order of declaration, so the enum has to be written in ascending order to match the sorted
  // list.
  const kinds = Object.values(GameTypeDef).filter((kind) => typeof kind === 'number');
  expect(
    GameLevelConfigJson.map(({ gameType }) => gameType).sort((a, b) => a - b),
    'each number in GameTypeDef.ts has one list',
  ).toEqual(kinds);
  const looks = GameLevelConfigJson.map(({ icon = [] }) => icon.join(' '));
  // Keeps the second and later games with the same look, so a failure shows the icon in question.
  expect(
    looks.filter((look, i) => looks.indexOf(look) !== i),
    'icons that two games have',
  ).toEqual([]);
});
