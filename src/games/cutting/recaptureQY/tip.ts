import type { Node } from '../../../engine';
import type { Solved } from '../../../kits/gameBundle';
import type { Move } from '../../../kits/replay/solution';
import { tipPicture } from '../../../kits/tips/tipPicture';
import type { RecaptureLevel } from './level';
import { holdHeight } from './things';

/** A tip holds them lower: whoever takes them by the feet or by the middle brings them close enough to where they are safe. */
const knee = 16;

export const recaptureTip = (level: Node, { people, solution = [] }: RecaptureLevel & Solved): Node => {
  const isCarried = ([x, y]: readonly number[]) =>
    people.some(({ at, trick }) => trick === 'drag' && at[0] === x && at[1] === y - holdHeight);
  const lowered = (move: Move): Move =>
    typeof move === 'object' && 'drag' in move && isCarried(move.drag[0])
      ? { ...move, drag: move.drag.map(([x, y]) => [x, y - holdHeight + knee] as const) }
      : move;
  return tipPicture(level, solution.map(lowered));
};
