import { assign, ease, type Node, type Point, tween } from '../../engine';
import { alongWay, lengthOf, type Spot } from '../../engine/geometry';

/** Seconds. Boards rest a little longer after each move, so nothing that can be tapped is still on its way. */
const rest = 0.26;

interface Options {
  /** How long it flies. */
  seconds?: number;
  /** Or how fast, in units per second; but it lands while the board still rests. */
  speed?: number;
  /** Seconds for which the piece is still seen where it was. */
  wait?: number;
  /** It is seen to pass the point of that index on its way. */
  onPoint?: (index: number) => void;
  /** It is seen to land. */
  done?: () => void;
}

/**
 * Shows how a piece comes to the place that it has already: the rules need not wait for its flight, so the board is
 * closed for a moment only. `way` holds world points; the first is where the piece comes from.
 */
export function flyIn(
  piece: Node,
  way: readonly Point[],
  { speed = Infinity, seconds: given, wait = 0, onPoint, done }: Options,
): void {
  const { x, y } = piece;
  // Its place may still move, as when a column closes up.
  const wholeWay = () => [...way, piece.parent!.toWorld({ x, y })].map((point): Spot => [point.x, point.y]);
  const seconds = given ?? Math.min(lengthOf(wholeWay()) / speed, rest - wait);
  const flight = { share: 0 };
  let passed = 0;
  piece.worldPlace = way[0];
  tween(piece)
    .all(tween(flight).delay(wait).to(seconds, { share: 1 }, ease.quadInOut))
    .onUpdate(() => {
      if (flight.share === 1) {
        assign(piece, { x, y });
        done?.();
        return;
      }
      const { place, leg } = alongWay(wholeWay(), flight.share);
      // Whoever hears of a corner may turn the piece's parent, and with it the space in which the place is kept.
      for (; passed < leg; passed++) onPoint?.(passed + 1);
      piece.worldPlace = place;
    })
    .start();
}
