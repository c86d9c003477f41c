import type { Node } from '../../../engine';
import { distance } from '../../../engine/geometry';
import type { Solution, Spot } from '../../../kits/replay/solution';
import { movingTip } from '../../../kits/tips/movingTip';
import { type Step, stepsOf } from '../../../kits/tips/solutionMarks';
import type { PieceMove } from '../../../kits/tips/TipSteps';
import { tipPicture } from '../../../kits/tips/tipPicture';
import { type Board, type Piece, startKey } from './board';

const pointOf = ([x, y]: Spot) => ({ x, y });
const isSame = ([ax, ay]: Spot, [bx, by]: Spot) => ax === bx && ay === by;

/** How far a rubbing finger is shown to go to each side, so that both arrows are seen. */
const rubbed = 80;

/** The way to and fro over a buried piece, which the solution rubs in short legs. */
function rubbing([[x, y], [ax, ay]]: readonly Spot[]): Step {
  const share = rubbed / Math.hypot(ax - x, ay - y);
  const [dx, dy] = [share * (ax - x), share * (ay - y)];
  const way: Spot[] = [
    [x - dx, y - dy],
    [x + dx, y + dy],
  ];
  return { ways: [way], taps: 0, rubs: true };
}

/** Where the far end of a wing is, which turns about its origin. */
function tipOfWing({ at: [x, y], angle = 0, line }: Piece) {
  const [[ex, ey], turn] = [line.at(-1)!, (angle * Math.PI) / 180];
  return { x: x + ex * Math.cos(turn) - ey * Math.sin(turn), y: y + ex * Math.sin(turn) + ey * Math.cos(turn) };
}

/** One piece after the other goes to its place in the fence. */
export function fenceTip(level: Node, board: Board & { solution: Solution }): Node {
  const { solution, pieces, helper, cage, hidden, isDisguised } = board;
  if (helper || cage) return tipPicture(level, solution);
  const fences = level.find('board/fences')!.children;
  const heap = level.find('board/heap');
  const disguised = level.find('board/figures/disguised');
  const moved: Node[] = [];
  const move = (node: Node, to: PieceMove['to']): PieceMove => {
    if (!moved.includes(node)) moved.push(node);
    return { piece: moved.indexOf(node), to };
  };
  /** As the steps so far have left them. */
  const now = [...pieces];

  /** What the finger takes along: a loose piece or a slider by its origin, a wing by its end. */
  function taken(way: readonly Spot[]): PieceMove[] {
    const [from, [x, y]] = [way[0], way.at(-1)!];
    const held = now.findIndex(({ kind, at }) => (kind === 'loose' || kind === 'pole') && isSame(at, from));
    if (held >= 0) {
      const { kind } = now[held];
      now[held] = { ...now[held], at: [x, y] };
      const fence = fences[held];
      return kind === 'loose'
        ? [move(fence, { x, y })]
        : [fence.child(kind)!, fence.child('pivot')!].map((part) => move(part, { x }));
    }
    const wings = now.map((piece) =>
      piece.angle ? distance(tipOfWing(piece), pointOf(from)) : Number.POSITIVE_INFINITY,
    );
    const wing = wings.indexOf(Math.min(...wings));
    now[wing] = { ...now[wing], angle: 0 };
    return [move(fences[wing].child(now[wing].kind)!, { angle: 0 })];
  }

  const strokes = solution.filter((one) => typeof one === 'object' && !('tap' in one && isSame(one.tap, startKey)));
  const steps = stepsOf(strokes).map((step, i): Step => {
    const [way] = step.ways;
    if (!i && hidden !== undefined) return { ...rubbing(way), settles: [move(heap!, { opacity: 0 })] };
    const [x, y] = way.at(-1)!;
    return { ...step, moves: !i && isDisguised ? [move(disguised!, { x, y })] : taken(way) };
  });
  return movingTip(level, moved, steps, (copyOf) => {
    const plea = level.child('dialog');
    if (plea) copyOf(plea).active = false;
  });
}
