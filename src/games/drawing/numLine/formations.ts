import type { Dice } from '../../../kits/makers/Dice';
import { distanceToWay, Ways } from '../../../kits/makers/ways';
import type { Spot } from '../../../kits/replay/solution';

export interface Formation {
  idea: string;
  places: readonly Spot[];
  /** In which the places are numbered; else it is drawn by lot. */
  order?: readonly number[];
}

const even = (count: number, reach: number) =>
  Array.from({ length: count }, (_, i) => Math.round(reach * ((2 * i) / (count - 1) - 1)));
const ranks = (ys: readonly number[], count: number) => ys.flatMap((y) => even(count, 270).map((x): Spot => [x, y]));
const ring = (count: number, width: number, height: number) =>
  Array.from({ length: count }, (_, i): Spot => {
    const angle = (2 * Math.PI * i) / count;
    return [Math.round(width * Math.sin(angle)), Math.round(height * Math.cos(angle))];
  });

/** Numbers that stand in a figure, by their levels: one sees at once what stands in the way. */
export const formations: Readonly<Record<number, Formation>> = {
  3: { idea: 'one file', places: even(4, -330).map((y): Spot => [0, y]), order: [0, 2, 1, 3] },
  5: { idea: 'two ranks', places: ranks([180, -200], 3) },
  7: { idea: 'a ring', places: ring(7, 250, 340) },
  10: { idea: 'two long ranks', places: ranks([180, -200], 4) },
  13: { idea: 'three ranks', places: ranks([290, -10, -310], 3) },
  17: { idea: 'a ring in a ring', places: [...ring(7, 270, 370), ...ring(3, 105, 120)] },
};

const ways = new Ways({ x: -336, y: -440, width: 672, height: 864 });

/** A stroke through the points; each part is the shortest that those before it leave. */
export function strokeThrough(points: readonly Spot[], scale: number): Spot[] | undefined {
  const stroke = [points[0]];
  for (const [i, to] of points.slice(1).entries()) {
    const from = points[i];
    const others = points.filter((point) => point !== from && point !== to);
    const isBlocked = (x: number, y: number) =>
      others.some((point) => Math.hypot(x - point[0], y - point[1]) < 46 * scale + 24) ||
      // Out of a point, it may turn at any but the narrowest angle from the way in.
      distanceToWay(x, y, stroke) < Math.min(46, 0.6 * Math.hypot(x - from[0], y - from[1]));
    const way = ways.find(from, to, isBlocked);
    if (!way) return undefined;
    stroke.push(...way.slice(1));
  }
  return stroke;
}

/** The numbers in their order. */
export const numbered = ({ places, order }: Formation, dice: Dice): Spot[] =>
  order ? order.map((i) => places[i]) : dice.mix(places);
