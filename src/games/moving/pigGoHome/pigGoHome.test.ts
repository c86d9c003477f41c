/*
 * Plays small boards through the real level and checks how they end. Moves are written as short
 * strings, which words turns into taps or drags, and play reports the outcome, who is inside and
 * the grid. The second group of tests taps by hand on a level that play has set up, to see whether
 * the player is told to wait.
 */
import { expect, test } from 'vitest';
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { stage } from '../../../engine';
import { LevelRoot } from '../../../flow/levels/LevelRoot';
import { tryLevel } from '../../../kits/makers/trial';
import type { Solution, Spot } from '../../../kits/replay/solution';
import { type PigLevel, pigGoHomeLevel, pigWords } from './level';
import { PGHData } from './PGHData';
import { PGHPig } from './PGHPig';

type Board = Omit<PigLevel, 'look'>;

/**
 * Leaves the level standing after the trial, so that a test may go on with it. In the result,
 * inside has one digit for each pig in order, and grid runs row by row from the top.
 */
function play(board: Board, solution: Solution) {
  const { win } = tryLevel({
    kind: GameTypeDef.PigGoHome,
    folder: 'pigGoHome',
    level: () => pigGoHomeLevel({ look: 'farm', ...board }, 1),
    solution,
    words,
    seconds: 5,
  });
  stage.run(0.1);
  const inside = LevelRoot.inst.levelNode!.all(PGHPig).map(({ moveEnd }) => Number(moveEnd));
  return { win, inside: inside.join(''), grid: PGHData.grid.join('') };
}

/** The second of the row comes in only when the column is still free. */
const crossing: Board = {
  rows: 2,
  cols: 3,
  queues: [
    ['top', 0, 2],
    ['left', 0, 2],
    ['left', 1, 2],
  ],
};
/**
 * The first one drives to the far end and leaves 001, then the cart of two fills the rest.
 */
const queue: Board = { rows: 1, cols: 3, queues: [['left', 0, 1, 2]] };
/**
 * A cart of 3 for a row of 2 can't get in on any move.
 */
const long: Board = { rows: 1, cols: 2, queues: [['left', 0, 3]], wolf: true };

/** The finger goes so far from the middle of a pig. */
const swipe = (pig: number, x: number, y: number): string => `${pig} ${x} ${y}`;
/**
 * A bare number is a tap. "2 200 -100" drags from the tap spot of pig 2 to a point 200 further in
 * x and 100 less in y.
 */
const words = (move: string): Solution => {
  const [pig, x, y] = move.split(' ');
  const [tap] = pigWords(pig) as { tap: Spot }[];
  return x === undefined ? [tap] : [{ drag: [tap.tap, [tap.tap[0] + Number(x), tap.tap[1] + Number(y)]] }];
};

test.each<[name: string, board: Board, solution: Solution, end: object]>([
  ['all in, in the right order', crossing, ['2', '3', '1'], { win: true, inside: '111', grid: '111111' }],
  ['others are shut out and lose it at once', crossing, ['1'], { win: false, inside: '100' }],
  ['a swipe the way it points, onto another one', crossing, [swipe(2, 200, -100)], { inside: '010' }],
  ['one down into the pen', crossing, [swipe(1, 30, -100)], { inside: '100' }],
  ['a swipe another way', crossing, [swipe(2, 50, -120), swipe(2, -200, 0)], { win: undefined, inside: '000' }],
  ['a tap that slides across its cart', crossing, [swipe(2, -20, -45)], { inside: '010' }],
  ['one that pulls it back', crossing, [swipe(2, -55, 0)], { win: undefined, inside: '000' }],
  ['a tap beside the pigs', crossing, [{ tap: [300, 480] }, '2'], { win: undefined, inside: '010', grid: '011000' }],
  ['the last of a queue sends its first', queue, ['2'], { win: undefined, inside: '10', grid: '001' }],
  ['then the queue has moved up', queue, ['2', '2'], { win: true, grid: '111' }],
  ['the wolf gets who does not fit', long, ['1'], { win: false, inside: '0', grid: '00' }],
  ['nobody loses by waiting', long, [], { win: undefined }],
])('%s', (_, board, solution, end) => {
  // Only the fields named in the table are compared, so a row may leave out the grid or who is
  // inside.
  expect(play(board, solution)).toMatchObject(end);
});

test.each([
  ['another cart while one runs in', [2, 3], 0.1, true],
  ['the same one twice', [2, 2], 0.1, false],
  ['one that is shut out, which loses the level', [1, 2], 0.4, false],
])('whether who taps %s is told to wait', (_, pair, pause, isTold) => {
  // No moves: this only sets the level up. The places are read before the first tap, since pigs
  // that are tapped drive off.
  play(crossing, []);
  const places = LevelRoot.inst.levelNode!.all(PGHPig).map(({ node }) => node.worldPlace);
  for (const pig of pair) {
    const { x, y } = places[pig - 1];
    stage.finger().down(x, y).up();
    // The pause decides what the second tap meets: after 0.1 seconds the first cart is still on
    // its way.
    stage.run(pause);
  }
  expect(LevelRoot.inst.root.child('notYet') !== undefined).toBe(isTold);
});
