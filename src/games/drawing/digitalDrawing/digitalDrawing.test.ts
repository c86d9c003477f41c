/*
 * Plays boards of the crowd game by scripted strokes and checks who wins and how many members are
 * left. The cases share one helper that builds the level, lets tryLevel carry out the moves and
 * then reads the crowd from the same node tree that was played. Some boards come from the game
 * itself, others are rows of gates made up here to test one rule at a time.
 */
import { expect, test } from 'vitest';
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { Label, type Node } from '../../../engine';
import { tryLevel } from '../../../kits/makers/trial';
import type { Move, Solution } from '../../../kits/replay/solution';
import { boards, type CrowdBoard, camp, type Gate } from './boards';
import { DigitalDrawingDigitCtrl } from './DigitalDrawingDigitCtrl';
import { DigitalDrawingMoveRoot } from './DigitalDrawingMoveRoot';
import { digitalDrawingLevel } from './level';

/**
 * The level is built only when tryLevel calls the factory, so made can be read only after that
 * call. A round still undecided when the seconds run out leaves win undefined.
 */
function play(board: CrowdBoard, solution?: Solution, seconds = 30) {
  let made!: Node;
  const level = () => (made = digitalDrawingLevel(board));
  const { win } = tryLevel({ kind: GameTypeDef.DigitalDrawing, folder: 'digitalDrawing', level, solution, seconds });
  return { win, made, members: made.first(DigitalDrawingMoveRoot)!.liveCount };
}
const straight: Move = { drag: [camp, [0, 220]], for: 0.01 };
/**
 * The gates stand 160 apart up the middle, starting at y -250, and no enemies wait behind them, so
 * the final count shows the gates' arithmetic alone.
 */
const inARow = (...gates: [Gate['type'], number][]): CrowdBoard => ({
  ...boards[1],
  enemies: 0,
  gates: gates.map(([type, value], i) => ({ type, value, at: [0, -250 + 160 * i] })),
});

test.each(Object.values(boards))('$idea: won by its solution, lost by marching straight', (board) => {
  expect(play(board, board.solution).win).toBe(true);
  expect(play(board, [straight]).win).toBe(false);
});

// The crowd starts as one member and holds 50 at most: 1 + 49 = 50, doubled it stays 50, and less
// 30 it is 20. Likewise 1 + 4 = 5 halves to 2.5, which counts as 3.
test.each<[string, CrowdBoard, number]>([
  ['one is always left', inARow(['加', 2], ['减', 5]), 1],
  ['halves are rounded up', inARow(['加', 4], ['除', 2]), 3],
  ['times nothing', inARow(['加', 4], ['乘', 0]), 1],
  ['the next gate counts from the full crowd', inARow(['加', 49], ['乘', 2], ['减', 30]), 20],
  ['divided by nothing', inARow(['除', 0]), 50],
])('gates, passed by a fast finger: %s', (_name, board, members) => {
  expect(play(board, [straight])).toMatchObject({ win: true, members });
});

test('the last two fall together: a loss', () => {
  expect(play({ ...inARow(), enemies: 1 }, [straight]).win).toBe(false);
});

test('a stroke begins only in the camp; after a tap there the next finger goes on with it', () => {
  const elsewhere: Move = {
    drag: [
      [200, -300],
      [200, 0],
    ],
  };
  expect(play(inARow(), [elsewhere], 3).win).toBeUndefined();
  expect(play(inARow(), [{ tap: camp }, elsewhere]).win).toBe(true);
});

test('buttons add up, and are locked once the crowd has set out', () => {
  // The tap on the button follows the stroke, so it comes too late to change the gate's text.
  const { made } = play(boards[3], [...boards[3].solution!, { tap: [55, -236] }], 0.1);
  expect(made.first(DigitalDrawingDigitCtrl)!.node.first(Label)!.text).toBe('+4');
});
