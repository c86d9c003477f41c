import type { Point } from '../../../engine';
import { area, distanceToSegment, pointInPolygon } from '../../../engine/geometry';
import { intersect, subtract } from '../../../engine/geometry/clipping';
import type { Dice } from '../../../kits/makers/Dice';
import { cornersOf, type Region } from './maps';

type Cell = Point[];
/** Cuts the plane into cells. */
export type Cut = (dice: Dice) => Cell[];

const far = 900;
const polar = (radius: number, degrees: number, y = 0): Point => ({
  x: radius * Math.sin((degrees * Math.PI) / 180),
  y: y - radius * Math.cos((degrees * Math.PI) / 180),
});
const circle = (radius: number, y: number): Cell => Array.from({ length: 36 }, (_, i) => polar(radius, 10 * i, y));

/** A disc first, then `counts` sectors in each ring around it; `isStaggered` turns the outer ring by half a sector. */
export const rings =
  (counts: readonly number[], isStaggered = false): Cut =>
  (dice) => {
    const y = dice.between(-30, 30);
    const radii =
      counts.length > 1 ? [dice.between(70, 90), dice.between(180, 210), far] : [dice.between(100, 120), far];
    const half = dice.pick([0, 0.5]);
    const sectors = counts.flatMap((count, ring) =>
      Array.from({ length: count }, (_, i) => {
        const from = i + half + (isStaggered ? ring / 2 : 0);
        const wedge = [{ x: 0, y }, ...[0, 0.5, 1].map((share) => polar(2 * far, (360 * (from + share)) / count, y))];
        return subtract(intersect([wedge], [circle(radii[ring + 1], y)]), [circle(radii[ring], y)])[0];
      }),
    );
    return [circle(radii[0], y), ...sectors];
  };

/** Rows of `counts` pieces, whose seams swing like waves; `isChequered` sets the joints right below each other. */
export const courses =
  (counts: readonly number[], isChequered = false): Cut =>
  (dice) => {
    const drawWidth = () => dice.between(420, 640, 20);
    const whole = isChequered ? drawWidth() : undefined;
    const [height, shift, swing] = [
      dice.between(520, 660) / counts.length,
      dice.between(-40, 40),
      dice.pick([-16, 16]),
    ];
    const seam = (row: number): Point[] =>
      Array.from({ length: 41 }, (_, i) => ({
        x: 20 * i - 400,
        y:
          row % counts.length
            ? shift + height * (row - counts.length / 2) + swing * Math.cos((i - 20) / 3)
            : row
              ? far
              : -far,
      }));
    return counts.flatMap((count, row) => {
      const width = (whole ?? drawWidth()) / count;
      const joint = (i: number) => (i % count ? width * (i - count / 2) : i ? far : -far);
      const strip = [...seam(row), ...seam(row + 1).reverse()];
      return Array.from({ length: count }, (_, i) => {
        const [left, right] = [joint(i), joint(i + 1)];
        const column = [
          { x: left, y: -far },
          { x: right, y: -far },
          { x: right, y: far },
          { x: left, y: far },
        ];
        return intersect([strip], [column])[0];
      });
    });
  };

/** Stained glass: each pane is what lies nearest to its seed. `pairs` are mirrored; the first pane is in the middle. */
export const panes =
  (onAxis: number, pairs: number): Cut =>
  (dice) => {
    const seeds: Point[] = [{ x: 0, y: dice.between(-30, 30) }];
    for (let tries = 0; seeds.length < onAxis + 2 * pairs; tries++) {
      if (tries > 300) return [];
      const seed = { x: seeds.length < onAxis ? 0 : dice.between(70, 260), y: dice.between(-290, 290) };
      if (seeds.some(({ x, y }) => Math.hypot(x - seed.x, y - seed.y) < 125)) continue;
      seeds.push(seed, ...(seed.x ? [{ x: -seed.x, y: seed.y }] : []));
    }
    return seeds.map((seed) =>
      seeds.reduce((cell, other) => (other === seed ? cell : nearerTo(seed, other, cell)), circle(far, 0)),
    );
  };

function nearerTo(seed: Point, other: Point, cell: Cell): Cell {
  const lead = ({ x, y }: Point) => (x - other.x) ** 2 + (y - other.y) ** 2 - (x - seed.x) ** 2 - (y - seed.y) ** 2;
  return cell.flatMap((a, i) => {
    const b = cell[(i + 1) % cell.length];
    const share = lead(a) / (lead(a) - lead(b));
    const crossing = lead(a) * lead(b) < 0 ? [{ x: a.x + share * (b.x - a.x), y: a.y + share * (b.y - a.y) }] : [];
    return lead(a) >= 0 ? [a, ...crossing] : crossing;
  });
}

const toRim = (point: Point, cell: Cell) =>
  Math.min(...cell.map((a, i) => distanceToSegment(point, a, cell[(i + 1) % cell.length])));

/** Where a cell has most room; `free` tells how far a point is from what else needs some. */
function heartOf(cell: Cell, free: (point: Point) => number = () => far): Point & { room: number } {
  let best = { x: 0, y: 0, room: 0 };
  for (let y = -360; y <= 360; y += 10)
    for (let x = -330; x <= 330; x += 10) {
      const room = pointInPolygon({ x, y }, cell) ? Math.min(toRim({ x, y }, cell), free({ x, y })) : 0;
      if (room > best.room) best = { x, y, room };
    }
  return best;
}

/** The length of `a`'s rim that runs within `reach` of `b`'s. */
function contact(a: Cell, b: Cell, reach: number): number {
  let length = 0;
  for (const [i, from] of a.entries()) {
    const to = a[(i + 1) % a.length];
    const side = Math.hypot(to.x - from.x, to.y - from.y);
    const parts = Math.ceil(side / 6);
    for (let k = 0.5; k < parts; k++) {
      const point = { x: from.x + ((to.x - from.x) * k) / parts, y: from.y + ((to.y - from.y) * k) / parts };
      if (toRim(point, b) < reach) length += side / parts;
    }
  }
  return length;
}

/** The figure's regions; none if one is too small for a finger, or if it is hard to see whether two are neighbours. */
export function regionsOf(figure: Cell, cells: readonly Cell[]): Region[] | undefined {
  const cut = cells.map((cell) => intersect([figure], [cell]));
  if (!cut.length || cut.some((parts) => parts.length !== 1 || area(parts[0]) < 11_000)) return;
  const pieces = cut.flat();
  const near = pieces.map((): number[] => []);
  for (const [i, a] of pieces.entries())
    for (let k = 0; k < i; k++) {
      const length = contact(a, pieces[k], 1);
      if (length < 5) continue;
      if (length < 44) return;
      near[i].push(k);
      near[k].push(i);
    }
  const hearts = pieces.map((piece) => heartOf(piece));
  if (hearts.some(({ room }) => room < 38)) return;
  return pieces.map((piece, i) => ({
    outline: piece.flatMap(({ x, y }) => [Math.round(x), Math.round(y)]),
    heart: [hearts[i].x, hearts[i].y],
    near: near[i],
  }));
}

/** A region's sign leaves the figure's face free, where it has the room. */
export function besideFace(region: Region, free: (point: Point) => number): Region {
  const { x, y, room } = heartOf(
    cornersOf(region).map(([left, top]) => ({ x: left, y: top })),
    free,
  );
  return room < 22 ? region : { ...region, heart: [x, y] };
}
