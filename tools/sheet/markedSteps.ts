import { playOut } from '../../src/kits/replay/playOut';
import type { Solution } from '../../src/kits/replay/solution';
import { type Step, stepsOf } from '../../src/kits/tips/solutionMarks';
import { type Board, enterStage } from '../proof/game';
import { stageNames } from '../proof/stages';

/** Where more moves lie over each other, none can be read. */
const mostMarks = 8;

/**
 * What the marks of a stage's solution show. Moves in the game's own words are read while it is played: they may ask for a
 * piece that an earlier move frees, or that lies elsewhere by then.
 */
export async function markedSteps(board: Board, index: number): Promise<Step[]> {
  const { played: root, proof } = await enterStage(board, index);
  const { solutions, words, bot, goal } = proof;
  const solution = solutions[stageNames(board)[index]] ?? [];
  if (solution.length > mostMarks) return [];
  if (!words || !solution.some((move) => typeof move === 'string')) return stepsOf(solution);
  const read: Solution[] = [];
  const reading = (move: string) => {
    const touches = words(move);
    read.push(touches);
    return touches;
  };
  playOut({ root, solution, words: reading, bot, goal });
  // They come in the same order; after the win none is read.
  return stepsOf(solution, () => read.shift() ?? []);
}
