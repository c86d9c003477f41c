import type { Node } from '../../engine';
import { assign } from '../../engine';
import { type Step, stepMarks } from './solutionMarks';
import { stillOf } from './stillOf';
import type { Cord } from './TipSteps';
import { asWay, solvedTip } from './tipPicture';

/**
 * A small copy of a level in which its pieces go along with the steps, which name them by their place in the list. Pieces
 * that the level doesn't hold yet wait unseen, each right over the last one before it that the level has; `cords` lie below
 * all. `solve` may change the copies before.
 */
export function movingTip(
  level: Node,
  pieces: readonly Node[],
  steps: readonly Step[],
  solve?: (copyOf: (piece: Node) => Node) => void,
  cords: readonly Cord[] = [],
): Node {
  const tip = solvedTip(level, (copyOf) => {
    solve?.(copyOf);
    const first = copyOf(pieces[0]);
    let last = first;
    const copies = pieces.map((piece, number) => {
      if (piece.parent) {
        last = copyOf(piece);
        return last;
      }
      const copy = stillOf(piece);
      if (cords.some((cord) => cord.piece === number)) first.parent!.add(copy, first.siblingIndex);
      else last.parent!.add(assign(copy, { opacity: 0 }), last.siblingIndex + 1);
      return copy;
    });
    copyOf(level).add(stepMarks(steps, undefined, copies, cords));
  });
  return steps.length ? asWay(tip) : tip;
}
