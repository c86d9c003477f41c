import type { Node } from '../../engine';
import { type Step, stepMarks } from './solutionMarks';
import { stillOf } from './stillOf';
import { asWay, solvedTip } from './tipPicture';

/**
 * A small copy of a level in which its pieces go along with the steps, which name them by their place in the list. Pieces
 * that the level doesn't hold yet wait beside the first one, unseen. `solve` may change the copies before.
 */
export function movingTip(
  level: Node,
  pieces: readonly Node[],
  steps: readonly Step[],
  solve?: (copyOf: (piece: Node) => Node) => void,
): Node {
  const tip = solvedTip(level, (copyOf) => {
    solve?.(copyOf);
    const copies = pieces.map((piece) => {
      if (piece.parent) return copyOf(piece);
      const copy = Object.assign(stillOf(piece), { opacity: 0 });
      copyOf(pieces[0].parent!).add(copy);
      return copy;
    });
    copyOf(level).add(stepMarks(steps, undefined, copies));
  });
  return steps.length > 1 ? asWay(tip) : tip;
}
