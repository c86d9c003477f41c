import { ease, type Node, type Point, tween } from '../../engine';
import { distance } from '../../engine/geometry';
import { Flight } from './Flight';

/** Seconds. Boards rest a little longer after each move, so nothing that can be tapped is still on its way. */
const rest = 0.26;

const lengthOf = (way: readonly Point[]) => way.slice(1).reduce((sum, point, i) => sum + distance(way[i], point), 0);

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
  const end = () => piece.parent!.toWorld({ x, y });
  const length = lengthOf([...way, end()]);
  const seconds = given ?? Math.min(length / speed, rest - wait);
  const seen = { ...way[0] };
  const flight = new Flight(seen, [...way.slice(1), end()], length, { onPoint: (i) => onPoint?.(i + 1) });
  let share = 0;
  piece.worldPlace = seen;
  const flying = tween(piece)
    .delay(wait + seconds)
    .onUpdate(() => {
      const now = ease.quadInOut(Math.max(0, Math.min(1, (flying.elapsed() - wait) / seconds)));
      // Its place may still move, as when a column closes up.
      flight.end = end();
      flight.advance(now - share);
      share = now;
      if (now < 1) piece.worldPlace = seen;
      else {
        Object.assign(piece, { x, y });
        done?.();
      }
    })
    .start();
}
