import type { Node } from '../../../engine';
import type { Solution, Spot } from '../../../kits/replay/solution';
import { type Step, stepMarks, stepsOf } from '../../../kits/tips/solutionMarks';
import { solvedTip, tipPicture } from '../../../kits/tips/tipPicture';
import type { Board } from './board';

const isSame = ([ax, ay]: Spot, [bx, by]: Spot) => ax === bx && ay === by;

/** How far a rubbing finger is shown to go to each side, so that both arrows are seen. */
const rubbed = 80;

/** The way to and fro over a buried piece, which the solution rubs in short legs. */
function rubbing({ ways: [[[x, y], [ax, ay]]] }: Step): Step {
  const share = rubbed / Math.hypot(ax - x, ay - y);
  const [dx, dy] = [share * (ax - x), share * (ay - y)];
  return {
    ways: [
      [
        [x - dx, y - dy],
        [x + dx, y + dy],
      ],
    ],
    taps: 0,
    rubs: true,
  };
}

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
  const first = stepsOf(board.isDisguised || board.hidden !== undefined ? solution.slice(0, 1) : []);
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
    stepMarks(board.hidden === undefined ? first : first.map(rubbing)),
  );
}
