import type { Point } from '../../../../engine';
import type { Spot } from '../../../../kits/replay/solution';
import { cutPolygon } from '../../../../kits/shapes/cutPolygon';
import { heartOf, meanOf } from './pieces';

// What makers need to know of cutting, without nodes.

export type Stroke = readonly [Spot, Spot];
const pointOf = ([x, y]: Spot): Point => ({ x, y });
const spotOf = ({ x, y }: Point): Spot => [Math.round(x), Math.round(y)];

/** The pieces after a stroke, pushed apart as the splitters do it. */
export function sliced(pieces: readonly Point[][], stroke: Stroke, push = 10): Point[][] {
  const ends = stroke.map(pointOf);
  const middle = meanOf(ends);
  return pieces.flatMap((piece) => {
    const parts = cutPolygon(ends[0], ends[1], piece);
    if (!parts.length) return [piece];
    return parts.map((part) => {
      const centre = meanOf(part);
      const [dx, dy] = [centre.x - middle.x, centre.y - middle.y];
      const share = push / (Math.hypot(dx, dy) || 1);
      return part.map(({ x, y }) => ({ x: x + dx * share, y: y + dy * share }));
    });
  });
}

/** Takes a piece and lays its centre on a place. */
export function carry(piece: readonly Point[], [x, y]: Spot): { drag: Stroke } {
  const [grip, centre] = [heartOf(piece), meanOf(piece)];
  return { drag: [spotOf(grip), spotOf({ x: x + grip.x - centre.x, y: y + grip.y - centre.y })] };
}
