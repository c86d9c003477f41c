/*
 * Plays small boards and all the made levels through the trial runner and compares how they end.
 * The cases vary one board of three by three and cover fences, gaps, rope length, hanging ropes,
 * the cage, carrying and swiping. The last test spends the ropes of each made level where they
 * shut nothing off, and expects a loss.
 */
import { expect, test } from 'vitest';
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { tryLevel } from '../../../kits/makers/trial';
import type { Move, Solution, Spot } from '../../../kits/replay/solution';
import { cellSpot, cornerSpot } from '../common/stakes/plan';
import { cageSpot, type PullRopeLevel, planOf, pullRopeLevel, shown } from './level';
import levels from './levels.json';
import { PRRWolfNode } from './PRRWolfNode';

/** The wolf in the top left cell needs two ropes: from corner 1 to 5, and from 4 to 5. */
const board: PullRopeLevel = {
  ground: 'meadow',
  pair: 'lamb',
  columns: 3,
  rows: 3,
  wolves: [0],
  prey: [8],
  ropes: [],
  count: 2,
};
const plan = planOf(board);
/**
 * Scaled by the size of `board`, so a case must not change its columns or rows.
 */
const drag = (...way: Spot[]): Move => ({ drag: way.map((spot) => shown(board, spot)) });
/**
 * Corners are numbered row by row, four to a row here: 1 to 5 is the right side of cell 0, and 5
 * to 4 its lower side.
 */
const rope = (a: number, b: number) => drag(cornerSpot(plan, a), cornerSpot(plan, b));
const cell = (i: number) => cellSpot(plan, i);

/**
 * An `undefined` result stands for a board that is neither won nor lost when the time is up.
 */
const cases: [name: string, Partial<PullRopeLevel>, Solution, win: boolean | undefined][] = [
  ['a closed fence', {}, [rope(1, 5), rope(5, 4)], true],
  ['a gap', {}, [rope(1, 5), rope(5, 6)], false],
  ['a rope is left', { count: 3 }, [rope(1, 5), rope(5, 4)], undefined],
  ['the same rope twice uses one', {}, [rope(1, 5), rope(5, 1), rope(5, 4)], true],
  ['a diagonal is too long', { count: 1 }, [rope(1, 4)], undefined],
  [
    'what hangs closes, and is not laid again',
    { ropes: [[1, 5]], count: 1 },
    [{ wait: 0.2 }, rope(1, 5), rope(4, 5)],
    true,
  ],
  ['one of two wolves gets through', { wolves: [0, 2], prey: [7, 8] }, [rope(1, 5), rope(5, 4)], false],
  ['the cage on the wolf', { trick: 'cage' }, [drag(cageSpot, cell(8)), drag(cageSpot, cell(0))], true],
  ['and where it has gone', { trick: 'cage' }, [rope(1, 5), rope(5, 6), { wait: 1 }, 'cage'], true],
  ['the cage on the prey', { trick: 'cage' }, [drag(cageSpot, cell(8))], undefined],
  [
    'a wolf carried into a corner',
    { carried: [4], wolves: [4] },
    [drag(cell(4), cell(0)), rope(1, 5), rope(5, 4)],
    true,
  ],
  ['a wolf swiped out', { trick: 'swipe' }, [drag(cell(0), cell(1))], true],
];

test.each(cases)('%s', (_, changes, solution, win) => {
  // Built ahead of the run, so that `words` can look up the wolf in the very tree that is played.
  const made = pullRopeLevel({ ...board, ...changes }, 1);
  const ending = tryLevel({
    kind: GameTypeDef.PullRopeRescue,
    folder: 'pullRopeRescue',
    level: () => made,
    solution,
    // Turns the move 'cage' into a drag to wherever the first wolf stands at that moment, which
    // can't be written down beforehand.
    words: () => {
      const { x, y } = made.first(PRRWolfNode)!.node;
      return [{ ...(drag(cageSpot, [x, y]) as object), for: 0.1 } as Move];
    },
    seconds: 6,
  });
  expect(ending.win).toBe(win);
});

test('ropes along the hedge part nobody, and lose every board', () => {
  for (const [prefabId, level] of Object.entries(levels as unknown as Record<string, PullRopeLevel>)) {
    const { columns, rows, count } = level;
    const stakes = planOf(level);
    const spot = (corner: number) => shown(level, cornerSpot(stakes, corner));
    const lastRow = rows * (columns + 1);
    // The stakes along the top and the bottom edge, without the last of each row. With three
    // columns and three rows these are 0, 1, 2 and 12, 13, 14, each joined to its right neighbour.
    const hedge = [0, lastRow].flatMap((first) => Array.from({ length: columns }, (_, i) => first + i));
    const ending = tryLevel({
      kind: GameTypeDef.PullRopeRescue,
      folder: 'pullRopeRescue',
      level: () => pullRopeLevel(level, 1),
      solution: hedge.slice(0, count).map((corner) => ({ drag: [spot(corner), spot(corner + 1)] })),
      seconds: 12,
    });
    // The id is compared as well, so that a failure names its level.
    expect([prefabId, ending.win]).toEqual([prefabId, false]);
  }
});
