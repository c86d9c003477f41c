/*
 * Tests the game by playing it and by measuring its drawn levels. The played tests hang a small
 * table, replace the dealt kinds by known ones, touch tiles and read the bar, the columns or the
 * open window; `stage.run` moves the clock on, so that flights and windows are done before they
 * are read. The measuring ones go through the layouts in `levels.json` for what dealing and
 * undoing rely on, and let a quick player try many deals.
 */
import { expect, test } from 'vitest';
import { enter, startedWith, touch } from '../../../../tests/inGame';
import { GamingData } from '../../../core/app/GamingData';
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { UIDef } from '../../../core/windows/UIDef';
import { UIWind } from '../../../core/windows/UIWind';
import { prefab, stage } from '../../../engine';
import { needShowMask } from '../common/mahjong/PileTile';
import bundle from './bundle';
import { lostShare } from './deal';
import { tripleStage } from './level';
import levels from './levels.json';
import { MahjongGameLogic } from './MahjongGameLogic';
import { MahjongLevelConfig } from './MahjongLevelConfig.json';
import { heap, loose, lying } from './shapes';
import { aboveBar, layoutIn, MahjongType, type TripleLevel } from './things';

/** Each text is a column from its top, a digit a kind. */
function table(columns: string[], rules: TripleLevel['rules'] = {}) {
  // `told` gathers the reasons of the tools used and the texts of refusals.
  const told = startedWith(bundle, 'mahjong', 'bundle1');
  enter(GameTypeDef.MahjongTriple);
  const root = stage.root.first(MahjongGameLogic)!;
  // Rows are 74 apart from 400 down, so '123' hangs at 400, 326 and 252.
  const places = columns.flatMap((column, i) => [...column].map((_, row) => [94 * i - 200, 400 - 74 * row] as const));
  root.levelNode!.destroy();
  root.addStage(prefab('stage', () => tripleStage({ places, rules }, 1)));
  // Outlasts the half second in which the level slides in.
  stage.run(1);
  const board = root.levelLogic!;
  // A copy, for the board's own list loses taken tiles and gains fresh ones, while `tap` goes on
  // counting in the order of the texts.
  const tiles = [...board.crushCptList];
  // Renames the hung tiles only; the reserve keeps the kinds it was dealt.
  for (const [i, kind] of [...columns.join('')].entries()) tiles[i].init(Number(kind));
  const tap = (...indices: number[]) => {
    // The touches follow each other without a pause; time passes only after the last.
    for (const i of indices) touch(tiles[i].node);
    stage.run(0.5);
  };
  return { told, root, board, tiles, tap, bar: () => board.bottomCptList.map((tile) => tile.crushId).join('') };
}
const isShowing = (url: string) => !!UIWind.get(url)?.isShowing;

test('a tile goes beside its like, and those behind three alike close the gap, however quick the taps', () => {
  const { tap, bar, tiles } = table(['1', '2', '3', '2', '42']);
  // Tile 4 is the covered 4 of the last column and stays. The others arrive as 1, 2, 3, 2, and the
  // second 2 pushes in beside the first.
  tap(4, 0, 1, 2, 3);
  expect(bar()).toBe('1223');
  // The third 2 completes the triple, and the 3 moves up to the slot next to the 1.
  tap(5);
  expect(bar()).toBe('13');
  expect(tiles[2].node.x - tiles[0].node.x).toBe(92);
});

test.each([
  ['offers a revive', false, UIDef.Urls.UI.GameReviveUI],
  ['loses once the extra slot is open', true, UIDef.Urls.UI.GameFailUI],
])('a full bar %s', (_, isAdded, window) => {
  // Both cases end with three slots: the second starts with two, opens one and is refused another.
  // The fourth tap then finds the bar full.
  const { tap, root, bar, told } = table(['1', '2', '3', '4', '5'], { posNum: isAdded ? 2 : 3 });
  if (isAdded) for (const _time of [1, 2]) root.onClickAdd();
  tap(0, 1, 2, 3);
  stage.run(4);
  expect([bar(), isShowing(window)]).toEqual(['123', true]);
  expect(told).toEqual(isAdded ? ['麻将加一格', '无法继续增加格子'] : []);
});

test('undo hangs tiles under their column again, and they cover it', () => {
  const { tap, root, tiles, told } = table(['123']);
  tap(2, 1);
  for (const _time of [1, 2, 3]) root.onClickBack();
  // The 2 returns first, to its old 326, as a single tile gives no spacing. Then the 3 finds two
  // tiles and hangs at 326 - 74 = 252. The third undo is refused.
  expect(tiles.map((tile) => [tile.node.y, needShowMask(tile)])).toEqual([
    [400, true],
    [326, true],
    [252, false],
  ]);
  expect(told.at(-1)).toBe('没有可撤回麻将');
});

test.each([
  ['a row', lying(3, 100)],
  ['a heap', heap(0, 100, 3)],
])('tiles of %s, which hangs in no column, are put back where they lay', (_, places) => {
  // This table only starts the game; its stage makes way for the loose tiles.
  const { root } = table(['1']);
  root.levelNode!.destroy();
  root.addStage(prefab('stage', () => tripleStage({ places: loose(places), rules: {} }, 1)));
  stage.run(1);
  const tiles = [...root.levelLogic!.crushCptList];
  const seen = () => tiles.map((tile) => [tile.node.x, tile.node.y, needShowMask(tile)]);
  const before = seen();
  touch(tiles[2].node);
  stage.run(0.4);
  touch(tiles[1].node);
  // With both others gone tile 0 lies open, so the undoing has to cover it again.
  expect(needShowMask(tiles[0])).toBe(false);
  for (const _time of [1, 2]) root.onClickBack();
  expect(seen()).toEqual(before);
});

test('the lower edge of a heap takes the tile on top, that of a column none', () => {
  const { root, tap, tiles } = table(['12']);
  // Tiles are 114 high and hang 74 apart, so the lower one hides 40 of 114, about 0.35, too little
  // for `isOnTop`.
  tap(0);
  expect(root.levelLogic!.bottomCptList).toEqual([]);
  expect(tiles[0].node.y).toBe(400);
  root.levelNode!.destroy();
  root.addStage(prefab('stage', () => tripleStage({ places: loose(heap(0, 0, 4)), rules: {} }, 1)));
  stage.run(1);
  const board = root.levelLogic!;
  const [lowest, , , top] = board.crushCptList;
  // Still on the tile, whose lower edge is 57 below its middle.
  touch(lowest.node, { x: 0, y: -50 });
  expect(board.bottomCptList).toEqual([top]);
});

test('a covered tile takes no other one that only hides what lies below it', () => {
  const { root } = table(['1']);
  root.levelNode!.destroy();
  const places: [number, number][] = [
    [0, 0],
    [30, -30],
    [90, -30],
    [0, 45],
  ];
  root.addStage(prefab('stage', () => tripleStage({ places, rules: {} }, 1)));
  stage.run(1);
  const board = root.levelLogic!;
  const [, covered, , other] = board.crushCptList;
  expect([needShowMask(covered), needShowMask(other)]).toEqual([true, false]);
  // The finger is at (20, -50), on the first tile and on the covered one above it. The last tile
  // hides 69 of 114, about 0.605, of the first and would pass the 0.6, but only the topmost tile
  // hit is asked about.
  touch(covered.node, { x: -10, y: -20 });
  expect(board.bottomCptList).toEqual([]);
});

test('a column is refilled from the reserve when three are left', () => {
  const levelConfig = [{ MahjongType: MahjongType.None, MahjongNum: 3 }];
  // Three triples make nine kinds: five go to the tiles and four stay in reserve.
  const { tap, board } = table(['12345'], { isUseNewConfig: true, levelConfig });
  tap(4);
  expect(board.typeList).toEqual([17, 17, 17, 17]);
  // Now three are left, and the whole reserve arrives above them.
  tap(3);
  const column = board.crushCptList.toSorted((a, b) => b.node.y - a.node.y);
  expect(column.map((tile) => tile.crushId)).toEqual([17, 17, 17, 17, 1, 2, 3]);
  expect(column.map(needShowMask)).toEqual([true, true, true, true, true, true, false]);
});

test('undo in a refilled column hides no tile', () => {
  const levelConfig = [{ MahjongType: MahjongType.None, MahjongNum: 3 }];
  const { tap, root, board } = table(['1234'], { isUseNewConfig: true, levelConfig });
  tap(3, 2, 1);
  root.onClickBack();
  const column = board.crushCptList.toSorted((a, b) => a.node.y - b.node.y);
  // Heights count from the lowest tile: the 2 hangs one step of 74 under the 1, wherever the
  // refill has moved that.
  expect(column.slice(0, 3).map((tile) => [tile.crushId, tile.node.y - column[0].node.y, needShowMask(tile)])).toEqual([
    [2, 0, false],
    [1, 74, true],
    [17, 148, true],
  ]);
});

test('a refilled column moves closer together when undone tiles would hang over the bar', () => {
  const levelConfig = [{ MahjongType: MahjongType.None, MahjongNum: 3 }];
  const { tap, root, board, tiles } = table(['1234'], { isUseNewConfig: true, levelConfig });
  tap(3, 2, 1, 0);
  for (const _time of tiles) root.onClickBack();
  const column = board.crushCptList.toSorted((a, b) => a.node.y - b.node.y);
  // Four tiles of its own and all five of the reserve.
  expect(column.map((tile) => tile.crushId)).toEqual([4, 3, 2, 1, 17, 17, 17, 17, 17]);
  expect(column.map(needShowMask)).toEqual(column.map((_, i) => i > 0));
  // `closeUp` leaves the top tile in place and sets the lowest exactly on the limit, but for
  // rounding.
  expect(column[0].node.y - board.node.child('bottomBg')!.y).toBeCloseTo(aboveBar);
});

test('a level without stages of its own plays generated grids', () => {
  const { root } = table(['1']);
  GamingData.curGameLevelConfig = { ...GamingData.curGameLevelConfig, arrayParam: undefined };
  root.enterLevel(2);
  stage.run(1);
  const tiles = root.levelLogic!.crushCptList;
  // The second stage is the grid of 9 * 12, where just the lowest tile of each column is open.
  expect([tiles.length, tiles.filter((tile) => !needShowMask(tile)).length]).toEqual([108, 9]);
});

/**
 * A stage counts as itself and once more for each layout that a level plays instead.
 */
const allLayouts = Object.values(levels as unknown as Record<string, TripleLevel>).flatMap((one) => [
  one,
  ...Object.values(one.layouts ?? {}),
]);

test('plain layouts hold whole triples, and grouped ones no more tiles than their triples', () => {
  for (const { places, rules } of allLayouts) {
    // A type that is named twice keeps its later number, just as in `groupedDeal`.
    const triples = new Map(rules.levelConfig?.map((one) => [one.MahjongType, one.MahjongNum]));
    const most = 3 * [...triples.values()].reduce((a, b) => a + b, 0);
    if (rules.typeNum) expect(places.length % 3).toBe(0);
    else expect(places.length).toBeLessThanOrEqual(most);
  }
});

test('tiles of one column hang at even distances, so that one that is put back finds its place', () => {
  for (const { places } of allLayouts)
    for (const x of new Set(places.map((place) => place[0]))) {
      // `placeBelow` takes the step from the nearest neighbour, so uneven steps would put a tile
      // in the wrong place. One or two tiles pass by themselves.
      const ys = places.filter((place) => place[0] === x).map((place) => place[1]);
      expect(new Set(ys.slice(1).map((y, i) => ys[i] - y)).size).toBeLessThan(2);
    }
});

test('a quick player loses few first deals of the first level, and never more than half', () => {
  // A fixed seed makes the deals, and so the shares, the same in each run.
  stage.seed(1);
  const lost = MahjongLevelConfig.map(({ arrayParam }, i) =>
    arrayParam!.map((stageNumber) =>
      lostShare(layoutIn((levels as unknown as Record<string, TripleLevel>)[stageNumber], i + 1), 200),
    ),
  );
  // Fewer than 40 of the 200 deals.
  expect(Math.max(...lost[0])).toBeLessThan(0.2);
  expect(Math.max(...lost.flat())).toBeLessThan(0.5);
  // Levels 5 and 11 play the same two stages, and the later one must be harder in both.
  for (const at of [0, 1]) expect(lost[10][at]).toBeGreaterThan(lost[4][at]);
});
