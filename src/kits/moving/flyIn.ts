import { ease, type Node, type Point, tween } from '../../engine';
import { distance } from '../../engine/geometry';

/** Seconds. Boards rest a little longer after each move, so nothing that can be tapped is still on its way. */
const rest = 0.26;

const lengthOf = (way: readonly Point[]) => way.slice(1).reduce((sum, point, i) => sum + distance(way[i], point), 0);

/** The point after that share of a way, and the leg that it lies on. */
function pointOn(way: readonly Point[], share: number): { place: Point; leg: number } {
  let left = share * lengthOf(way);
  let leg = 0;
  while (leg < way.length - 2 && left > distance(way[leg], way[leg + 1])) left -= distance(way[leg], way[++leg]);
  const [a, b] = [way[leg], way[leg + 1]];
  const part = left / (distance(a, b) || 1);
  return { place: { x: a.x + (b.x - a.x) * part, y: a.y + (b.y - a.y) * part }, leg };
}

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
  const wholeWay = () => [...way, piece.parent!.toWorld({ x, y })];
  const seconds = given ?? Math.min(lengthOf(wholeWay()) / speed, rest - wait);
  const flight = { share: 0 };
  let passed = 0;
  piece.worldPlace = way[0];
  tween(piece)
    .all(tween(flight).delay(wait).to(seconds, { share: 1 }, ease.quadInOut))
    .onUpdate(() => {
      if (flight.share === 1) {
        Object.assign(piece, { x, y });
        done?.();
        return;
      }
      const { place, leg } = pointOn(wholeWay(), flight.share);
      piece.worldPlace = place;
      for (; passed < leg; passed++) onPoint?.(passed + 1);
    })
    .start();
}
