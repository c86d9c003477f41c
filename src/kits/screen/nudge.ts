import { ease, type Node, type Tween, tween } from '../../engine';

/** How a move begins: a way in the parent's space, or a turn in degrees. */
interface Beginning {
  x?: number;
  y?: number;
  angle?: number;
}

const nudges = new WeakMap<Node, Tween>();

/**
 * Answers a tap on a piece that waits for more than a tap: it is seen to begin the move that it wants, and goes back. Only
 * the view knows of this, so the next touch finds the piece in its place, whatever that touch does.
 */
export function nudge(piece: Node, { x = 0, y = 0, angle = 0 }: Beginning): void {
  nudges.get(piece)?.stop();
  const way = { share: 0 };
  const show = () => {
    const { share } = way;
    piece.behind = share ? { x: x * share, y: y * share, angle: angle * share } : undefined;
  };
  const swing = tween(way, piece)
    .to(0.1, { share: 1 }, ease.quadOut)
    .to(0.12, { share: 0 }, ease.quadInOut)
    .to(0.1, { share: 0.7 }, ease.quadOut)
    .to(0.12, { share: 0 }, ease.quadInOut);
  nudges.set(piece, swing.onUpdate(show).start());
}
