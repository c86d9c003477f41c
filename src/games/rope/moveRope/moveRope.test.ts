/*
 * Plays tiny boards of one column through `moveRopeLevel` with scripted drags and compares how
 * they end, then checks `nextTarget` on bare points. An expected `undefined` means that the game
 * is neither won nor lost by the end of the trial.
 */
import { expect, test } from 'vitest';
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { tryLevel } from '../../../kits/makers/trial';
import type { Solution, Spot } from '../../../kits/replay/solution';
import { moveRopeLevel, type Role } from './level';
import { CalType, RoleType } from './MREvent';
import { nextTarget } from './model';

const { 主角, 道具, 敌人 } = RoleType;
const { 加, 乘 } = CalType;
/** The hero stands in the top cell of three; the rope below him hangs from (−100, 100) to (100, 100). */
const carry = (to: Spot): Solution => [{ drag: [[100, 100], to] }];
/**
 * Dropping the end on the rope's other stake rolls it up and opens the way down.
 */
const fold = carry([-100, 100]);

/**
 * The hero starts with 3. Beating a 2 makes him 5, enough for a 4 but only a tie with a 5; tripled
 * he has 9 and beats 8.
 */
const cases: [name: string, middle: Role, last: number, Solution, win: boolean | undefined][] = [
  ['a won fight adds', [1, 敌人, 乘, 2], 4, fold, true],
  ['a won fight never multiplies', [1, 敌人, 乘, 2], 5, fold, false],
  ['a tie is lost', [1, 敌人, 加, 3], 1, fold, false],
  ['a prop multiplies', [1, 道具, 乘, 3], 8, fold, true],
  ['a rope hung along the edge', [1, 道具, 加, 1], 1, carry([-100, -100]), true],
  ['a stake out of reach', [1, 道具, 加, 1], 1, carry([-100, -330]), undefined],
  ['a release on no stake', [1, 道具, 加, 1], 1, carry([0, 200]), undefined],
];

test.each(cases)('%s', (_, middle, last, solution, win) => {
  const roles: Role[] = [middle, [2, 敌人, 加, last], [0, 主角, 加, 3]];
  const level = () => moveRopeLevel({ ground: 'meadow', columns: 1, rows: 3, pitch: 200, ropes: [[2, 3]], roles }, 1);
  expect(tryLevel({ kind: GameTypeDef.MoveRope, folder: 'moveRope', level, solution, seconds: 5 }).win).toBe(win);
});

test('a detour counts for more than its length', () => {
  const [round, straight] = [
    { x: 120, y: 160 },
    { x: 300, y: 0 },
  ];
  // The wall cuts the direct way to `round`, so he goes by (120, 0). Measured from the start this
  // counts 120 + 200 = 320, though the walk is 280 long, and the straight 300 wins.
  const walls = [{ startPos: { x: 40, y: 80 }, endPos: { x: 80, y: 80 } }];
  const next = (figures: (typeof round)[]) => nextTarget({ x: 0, y: 0 }, figures, (one) => one, walls);
  expect(next([round])?.dis).toBe(320);
  expect(next([round, straight])?.roleObj).toBe(straight);
});

// The rope spans 400 and may stretch to 505. From its fixed end at (−100, 100) the stake at (100,
// −300) is about 447 away, and a finger at x = 138 about 465.
test.each([62, 100, 138])('a long rope reaches the stake beside its end, also where a finger lies at x = %i', (x) => {
  const roles: Role[] = [
    [1, 道具, 加, 1],
    [2, 敌人, 加, 1],
    [0, 主角, 加, 3],
  ];
  const level = () => moveRopeLevel({ ground: 'meadow', columns: 1, rows: 3, pitch: 200, ropes: [[2, 6]], roles }, 1);
  const solution: Solution = [
    {
      drag: [
        [-100, -300],
        [x, -300],
      ],
    },
  ];
  // Hung there it keeps the hero from the enemy; back at the edge it would let him win.
  expect(tryLevel({ kind: GameTypeDef.MoveRope, folder: 'moveRope', level, solution, seconds: 5 }).win).toBe(undefined);
});
