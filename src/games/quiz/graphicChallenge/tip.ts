import type { Node } from '../../../engine';
import type { Solution, Spot } from '../../../kits/replay/solution';
import { solutionMarks } from '../../../kits/tips/solutionMarks';
import { solvedTip, tipPicture } from '../../../kits/tips/tipPicture';
import type { Board } from './board';

const isSame = ([ax, ay]: Spot, [bx, by]: Spot) => ax === bx && ay === by;

/** The closed fence in the colours of its pieces: arrows for all of them would hide each other. */
export function fenceTip(level: Node, board: Board & { solution: Solution }): Node {
  const { solution, pieces } = board;
  if (board.helper || board.cage) return tipPicture(level, solution);
  /** Where a piece is carried by its origin, or slides along its rail. */
  const endOf = (at: Spot): Spot =>
    solution.reduce<Spot>(
      (end, move) => (typeof move === 'object' && 'drag' in move && isSame(move.drag[0], at) ? move.drag.at(-1)! : end),
      at,
    );
  const fences = level.find('board/fences')!.children;
  // Before any fence somebody has to be unmasked, or a piece dug out.
  const first = board.isDisguised || board.hidden !== undefined ? solution.slice(0, 1) : [];
  return solvedTip(
    level,
    (copyOf) => {
      const plea = level.child('dialog');
      if (plea) copyOf(plea).active = false;
      for (const [i, { kind, at }] of pieces.entries()) {
        if (kind === 'fixed') continue;
        const [x, y] = endOf(at);
        const place = kind === 'pole' ? { x } : { x, y };
        if (kind === 'loose') Object.assign(copyOf(fences[i]), place);
        else {
          Object.assign(copyOf(fences[i].child(kind)!), place, { angle: 0 });
          Object.assign(copyOf(fences[i].child('pivot')!), place);
        }
      }
    },
    solutionMarks(first),
  );
}
