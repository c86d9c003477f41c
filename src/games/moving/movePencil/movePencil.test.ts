/*
 * Replays the stored solution of the board under key 3 and looks at the result of the trial.
 * Without its last move the stage must give no result, and three extra moves made beforehand must
 * not keep the full solution from winning.
 */
import { expect, test } from 'vitest';
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { tryLevel } from '../../../kits/makers/trial';
import { type PenBoard, penWords } from '../../../kits/pens/penBoard';
import type { Solution } from '../../../kits/replay/solution';
import { pencilRoot, pencilStage } from './level';
import levels from './levels.json';

const board = (levels as Record<number, PenBoard>)[3];
const solution = board.solution!;
const play = (moves: Solution) =>
  tryLevel({
    kind: GameTypeDef.MovePencil,
    folder: 'movePencil',
    level: () => pencilStage(board, 3),
    root: pencilRoot,
    words: penWords,
    solution: moves,
    seconds: 1,
  }).win;

test('a stage is not won while a pencil is left', () => {
  expect(play(solution.slice(0, -1))).toBeUndefined();
});

test('clips that were stopped on their way do not spoil a stage', () => {
  // Takes the last three moves, swaps the first letter of each for c and waits after each one.
  const mistakes = solution.slice(-3).flatMap((move) => [`c${move.slice(1)}`, { wait: 2 }]);
  expect(play([...mistakes, ...solution])).toBe(true);
});
