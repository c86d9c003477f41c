/*
 * Plays small made-up boards and the stored ones by tryLevel, and compares how they end: true for
 * won, false for lost, undefined for neither within the time.
 */
import { expect, test } from 'vitest';
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { stage } from '../../../engine';
import { tryLevel } from '../../../kits/makers/trial';
import type { Solution } from '../../../kits/replay/solution';
import { FunnyShotGameLogic } from './FunnyShotGameLogic';
import { funnyShotLevel } from './level';
import levels from './levels.json';
import { type FunnyShotLevel, fireKey } from './things';

/**
 * The cannon fires straight down into the cup and holds just as many bullets as are wanted, so a
 * single lost one spoils it.
 */
const straight: FunnyShotLevel = {
  cannon: { at: [0, 390], angle: -90, count: 3 },
  cup: { x: 0, count: 3 },
  baffles: [],
};
/**
 * The pad stands at [0, 0], in the bullets' way, which is also where the drags below begin.
 */
const blocked = { ...straight, baffles: [{ at: [0, 0], lineAngle: 0, baffleAngle: 45, start: 0 }] } as const;

function play(data: FunnyShotLevel, solution: Solution, seconds = 5) {
  const level = () => funnyShotLevel(data, 1);
  return tryLevel({ kind: GameTypeDef.FunnyShot, folder: 'funnyShot', level, solution, seconds }).win;
}

test.each<[string, FunnyShotLevel, dragTo: [number, number] | undefined, hold: number, boolean | undefined]>([
  ['the last bullet fills the cup', straight, undefined, 1, true],
  ['a tap fires one bullet', { ...straight, cup: { x: 0, count: 1 } }, undefined, 0.02, true],
  ['and no more', { ...straight, cup: { x: 0, count: 2 } }, undefined, 0.02, undefined],
  [
    'a gear takes the bullets',
    {
      ...straight,
      gears: [
        [
          [0, 0],
          [0, 100],
        ],
      ],
    },
    undefined,
    1,
    false,
  ],
  ['a baffle slides out of the way', blocked, [300, 0], 1, true],
  ['but not across its stick', blocked, [0, 300], 1, false],
])('%s', (_, data, dragTo, hold, win) => {
  // The pull comes before the firing, as no bullet can be spared.
  const solution = [...(dragTo ? [{ drag: [[0, 0] as const, dragTo] }] : []), { tap: fireKey, for: hold }];
  expect(play(data, solution)).toBe(win);
});

test.each([
  ['enough are left', 4, 2, false],
  ['too few are left', 3, 2, true],
  ['it is still flying', 3, 0.5, false],
  ['it was the last one', 1, 2, false],
])('whose first bullet misses is told to begin anew or not: %s', (_, count, seconds, isTold) => {
  const cannon = { ...straight.cannon, count };
  // At x 250 the cup is out of the bullet's way. After one miss, 4 leaves 3 for the 3 wanted, but
  // 3 leaves only 2. With 1 the game is lost outright, which is asked before hopelessness.
  play({ ...straight, cannon, cup: { x: 250, count: 3 } }, [{ tap: fireKey }], seconds);
  stage.run(0.1);
  expect(!!stage.root.first(FunnyShotGameLogic)!.node.child('hopeless')).toBe(isTold);
});

test('no board is won by mere firing', () => {
  const boards = Object.values(levels as Record<number, FunnyShotLevel>);
  // Each must be lost outright; an undecided undefined fails too.
  expect(boards.map((data) => play(data, [{ tap: fireKey, for: 7 }]))).toEqual(boards.map(() => false));
});
