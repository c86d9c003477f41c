import { type Point, seeded } from '../../../engine';
import { area, signedArea } from '../../../engine/geometry';
import { intersect, subtract } from '../../../engine/geometry/clipping';
import { grown } from '../../../engine/geometry/growing';
import { boundsOf, minus } from '../common/table/layout';

export type Edge = 'knob' | 'straight' | 'wave' | 'zigzag';

/** How an outline is cut up; the same cut always gives the same pieces. */
export interface Cut {
  /** In a grid, in columns whose rows are offset, like a cake, or like a cake round a middle piece. */
  pattern: 'grid' | 'bricks' | 'cake' | 'flower';
  edge: Edge;
  count: number;
  seed: number;
}

type Shape = Point[][];
type Chance = () => number;

const upTo = (count: number) => Array.from({ length: count }, (_, i) => i);
const far = 900;

/** An edge's course: how far from its middle, and how far aside. */
const profiles: Record<Edge, (length: number) => (readonly [number, number])[]> = {
  straight: () => [],
  knob: (length) => {
    const k = Math.min(1.15, length / 170);
    const head = upTo(17).map((i) => ((225 - (270 * i) / 16) * Math.PI) / 180);
    const neck = [
      [-30, 0],
      [-19, 1],
      [-14, 5],
      [-14, 10],
    ];
    return [
      ...neck,
      ...head.map((a) => [25 * Math.cos(a), 32 + 25 * Math.sin(a)]),
      ...neck.map(([x, y]) => [-x, y]).reverse(),
    ].map(([x, y]) => [k * x, k * y]);
  },
  wave: (length) =>
    upTo(23).map((i) => [((i + 1) / 24 - 0.5) * length, 0.1 * length * Math.sin(((i + 1) * Math.PI) / 12)]),
  zigzag: (length) => {
    const teeth = Math.max(2, Math.round(length / 46));
    return upTo(teeth).map((i) => [((i + 0.5) / teeth - 0.5) * length, i % 2 ? 17 : -17]);
  },
};

/** A line through the corners, each stretch shaped as an edge, to either side. */
function edged(corners: Point[], edge: Edge, chance: Chance): Point[] {
  return corners.flatMap((a, i) => {
    const b = corners[i + 1];
    if (!b) return [a];
    const length = Math.hypot(b.x - a.x, b.y - a.y);
    const [ux, uy, side] = [(b.x - a.x) / length, (b.y - a.y) / length, chance() < 0.5 ? 1 : -1];
    const course = profiles[edge](length).map(([along, aside]) => ({
      x: (a.x + b.x) / 2 + ux * along - uy * aside * side,
      y: (a.y + b.y) / 2 + uy * along + ux * aside * side,
    }));
    return [a, ...course];
  });
}

/** Clipping counts in whole numbers, which would make curves ragged at their true size. */
const scaled = (shape: Shape, by: number) => shape.map((ring) => ring.map(({ x, y }) => ({ x: x * by, y: y * by })));

/** Each region takes its part of what is left; the rest comes last. */
function shareOut(shape: Shape, regions: Point[][]): Shape[] {
  let rest = scaled(shape, 8);
  const parts = regions.map((region) => {
    const knife = scaled([region], 8);
    const part = intersect(rest, knife);
    rest = subtract(rest, knife);
    return part;
  });
  return [...parts, rest].map((part) => scaled(part, 1 / 8));
}

function inColumns(outline: Point[], { pattern, edge, count }: Cut, chance: Chance): Shape[] {
  const box = boundsOf(outline);
  const columns = Math.max(1, Math.round(Math.sqrt((count * box.width) / box.height) - 0.1));
  const rows = Math.ceil(count / columns);
  const sway = () => (chance() - 0.5) * (edge === 'straight' ? 130 : 36);
  // The rim of a picture is thin, so the cuts keep to its middle.
  const xAt = (column: number) => box.x + 0.9 * box.width * (column / columns - 0.5);
  const yAt = (row: number, of: number) => box.y - 0.9 * box.height * (row / of - 0.5);
  const lefts = upTo(columns - 1).map((column) => {
    const cut = edged(
      upTo(rows + 1).map((row) => ({ x: xAt(column + 1) + sway(), y: yAt(row, rows) })),
      edge,
      chance,
    );
    return [{ x: -far, y: far }, { x: cut[0].x, y: far }, ...cut, { x: cut.at(-1)!.x, y: -far }, { x: -far, y: -far }];
  });
  return shareOut([outline], lefts).flatMap((strip, column) => {
    const own = Math.floor(count / columns) + Number((column + 1) % columns < count % columns);
    const lift = pattern === 'bricks' ? (column % 2 ? 34 : -34) : 0;
    const tops = upTo(own - 1).map((row) => {
      const cut = edged(
        [column, column + 1].map((side) => ({ x: xAt(side), y: yAt(row + 1, own) + lift + sway() })),
        edge,
        chance,
      );
      return [{ x: -far, y: far }, { x: -far, y: cut[0].y }, ...cut, { x: far, y: cut.at(-1)!.y }, { x: far, y: far }];
    });
    return shareOut(strip, tops);
  });
}

function inWedges(outline: Point[], { pattern, edge, count }: Cut, chance: Chance): Shape[] {
  const box = boundsOf(outline);
  const hub = { x: box.x + 60 * (chance() - 0.5), y: box.y + 60 * (chance() - 0.5) };
  const out = (turn: number, by: number) => ({
    x: hub.x + by * Math.cos(2 * Math.PI * turn),
    y: hub.y + by * Math.sin(2 * Math.PI * turn),
  });
  const heart = pattern === 'flower' ? 0.2 * Math.min(box.width, box.height) : 0;
  const wedges = heart ? count - 1 : count;
  const first = chance();
  const turns = upTo(wedges).map((i) => first + (i + 0.3 * chance()) / wedges);
  const spokes = turns.map((turn) => [
    hub,
    ...edged([out(turn, heart || 50), out(turn, 260)], edge, chance),
    out(turn, far),
  ]);
  const regions = upTo(wedges - 1).map((i) => [
    ...spokes[i],
    out((turns[i] + turns[i + 1]) / 2, far),
    ...[...spokes[i + 1]].reverse(),
  ]);
  // An egg, since a disc would look right however it lay.
  const egg = upTo(48).map((i) =>
    out(first + i / 48, heart * (1 + 0.16 * Math.cos((i * Math.PI) / 12) + 0.08 * Math.sin((i * Math.PI) / 8))),
  );
  return shareOut([outline], heart ? [egg, ...regions] : regions);
}

/** Joining two parts is slow, and most lie far apart. */
function mayTouch(a: Point[], b: Point[]): boolean {
  const [one, other] = [boundsOf(a), boundsOf(b)];
  const { x, y } = minus(one, other);
  return Math.abs(x) <= (one.width + other.width) / 2 + 2 && Math.abs(y) <= (one.height + other.height) / 2 + 2;
}

/** Crumbs go to their smallest neighbour. */
function withoutCrumbs(parts: Point[][], least: number): Point[][] {
  const [smallest, ...others] = [...parts].sort((a, b) => area(a) - area(b));
  if (area(smallest) >= least) return parts;
  for (const other of others) {
    if (!mayTouch(smallest, other)) continue;
    const both = grown(grown([smallest, other], 0.5), -0.5);
    if (both.length === 1)
      return withoutCrumbs(
        parts.filter((part) => part !== smallest).map((part) => (part === other ? both[0] : part)),
        least,
      );
  }
  return withoutCrumbs(
    parts.filter((part) => part !== smallest),
    least,
  );
}

/** The pieces of an outline: about as many as the cut asks for. */
export function cutUp(outline: Point[], cut: Cut): Point[][] {
  const cutter = cut.pattern === 'cake' || cut.pattern === 'flower' ? inWedges : inColumns;
  const parts = cutter(outline, cut, seeded(cut.seed)).flat();
  const anticlockwise = parts.map((part) => (signedArea(part) > 0 ? part : part.reverse()));
  return withoutCrumbs(anticlockwise, (0.4 * area(outline)) / cut.count);
}
