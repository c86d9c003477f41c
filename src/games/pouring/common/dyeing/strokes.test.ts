/*
 * Checks the stroke rules on a small fixed board that can be followed by hand, and on boards that
 * makeBoard() builds. Orders are lists of painters counted from 1. Where a test needs all possible
 * orders, ordersOf() supplies them and flawOf() sorts the right from the wrong.
 */
import { expect, test } from 'vitest';
import { GameTypeDef } from '../../../../core/catalogue/GameTypeDef';
import { tryLevel } from '../../../../kits/makers/trial';
import { dyeingChallengeLevel } from '../../dyeingChallenge/level';
import { fullAnswer, shortAnswer } from './answers';
import { makeBoard } from './drafts';
import { dyeWords } from './scene';
import { type DyeBoard, differences, flawOf, grain, hidesOne, type Patch, patchesOf, pointsOf } from './strokes';

/** Two red bands from the left, and a blue one down between them in depth. */
const board: DyeBoard = {
  idea: '',
  ware: 'cushion',
  hem: 'plain',
  strokes: [
    { paint: 'red', angle: 0, offset: -100, width: 100 },
    { paint: 'red', angle: 0, offset: 100, width: 100 },
    { paint: 'blue', angle: 90, offset: 0, width: 100 },
  ],
  orders: [[1, 3, 2]],
  solution: [],
};

test('the answer tells two of one colour apart', () => {
  expect(fullAnswer(board)).toBe('上方红色、蓝色、底部红色');
  expect(shortAnswer(board)).toBe('上方红、蓝、底部红');
});

// This order puts blue over the lower red. Blue runs down x = 0 and painter 2 along y = 100, so
// the flaw lies around (0, 100).
test('a flaw is shown at the crossing that is wrong', () => {
  const { x, y } = flawOf(board, [1, 2, 3])!;
  expect(Math.hypot(x, y - 100)).toBeLessThan(30);
});

test.each([
  [['1', '3', '2'], true],
  [['1', '3', '4'], false],
  [['4', '1', '3', '2'], false],
])('of four painters one is not needed: %j wins: %s', (solution, win) => {
  // Angle 270 with offset 100 runs upwards along x = 100. Even when laid first, green shows
  // between the two red bands, so using it loses.
  const strokes: DyeBoard['strokes'] = [...board.strokes, { paint: 'green', angle: 270, offset: 100, width: 100 }];
  const level = () => dyeingChallengeLevel({ ...board, strokes }, 43004);
  const trial = { kind: GameTypeDef.DyeingChallenge, folder: 'dyeingChallenge', level, words: dyeWords };
  expect(tryLevel({ ...trial, solution }).win).toBe(win);
});

/**
 * Puts each id first in turn and permutes the rest; no ids give one empty order. Four ids give 24
 * orders, in ascending sequence if the ids ascend.
 */
const ordersOf = (ids: number[]): number[][] =>
  ids.length ? ids.flatMap((id) => ordersOf(ids.filter((one) => one !== id)).map((rest) => [id, ...rest])) : [[]];

test('a made board accepts exactly the orders that give its picture', () => {
  const made = makeBoard('test', 1, {
    ware: 'cushion',
    pattern: 'check',
    paints: ['red', 'blue', 'green', 'yellow'],
    sparePaints: ['grey'],
  });
  // sort() compares orders as text such as 1,2,3,4, which for single digits agrees with the
  // sequence of ordersOf().
  expect(ordersOf([1, 2, 3, 4]).filter((order) => !flawOf(made, order))).toEqual([...made.orders].sort());
});

test.each(['hidden', 'hiddenTwin'] as const)(
  'with the twist "%s" one is needed but not seen, unless painted last',
  (twist) => {
    const paints = ['red', 'blue', 'green', 'yellow'] as const;
    const made = makeBoard('test', 1, { ware: 'cushion', pattern: 'check', paints, twist, sparePaints: [] });
    const [order] = made.orders;
    expect([hidesOne(made), hidesOne(board)]).toEqual([true, false]);
    // The unseen one may always go first.
    expect(flawOf(made, [...order.slice(1), order[0]])).toBeDefined();
  },
);

test('the picture of a wrong order differs by more than a sliver', () => {
  const paints = ['green', 'red', 'yellow', 'blue'] as const;
  const made = makeBoard('dyeing', 76, {
    ware: 'egg',
    pattern: 'lattice',
    paints,
    twist: 'hiddenTwin',
    sparePaints: [],
  });
  const patches = patchesOf(pointsOf(made.ware), made.strokes);
  // Some point must have its full block of nine, itself and eight neighbours one grain away, so a
  // patch two points wide does not count however long it is.
  const isBroad = ({ points }: Patch) =>
    points.some((a) => points.filter((b) => Math.max(Math.abs(b.x - a.x), Math.abs(b.y - a.y)) <= grain).length === 9);
  const wrong = ordersOf([1, 2, 3, 4]).filter((order) => flawOf(made, order));
  // Collects the wrong orders that lack a broad difference, so a failure names them.
  expect(wrong.filter((order) => !differences(patches, made.orders[0], order).some(isBroad))).toEqual([]);
});
