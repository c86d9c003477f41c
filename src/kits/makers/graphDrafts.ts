/*
 * Makes boards of places and ways that are the same on both sides. `draft` takes a fixed shape,
 * finds the mirror twin of each place and gathers the allowed ways in mirrored pairs. It lays the
 * pairs that cross nothing, then takes some away until the wanted share is left. Pairs come and go
 * as a whole, which keeps the symmetry, and the dice decide which ones.
 */
import { type Link, linksOf, stepCounts } from '../graphs/links';
import type { Spot } from '../replay/solution';
import type { Dice } from './Dice';

/** Places and ways, counted from 0. Every piece of it has its mirror image. */
export interface Draft {
  spots: Spot[];
  links: Link[];
}

/**
 * The first row is the highest, and each is centred on x = 0: counts 1, 2, 1 with 310 and 230 give
 * (0, 200), (-155, -30), (155, -30) and (0, -260).
 */
const rows = (counts: readonly number[], wide: number, high: number): Spot[] =>
  counts.flatMap((count, row) =>
    Array.from(
      { length: count },
      (_, i): Spot => [(i - (count - 1) / 2) * wide, Math.round(((counts.length - 1) / 2 - row) * high) - 30],
    ),
  );
const ring = (count: number, rx: number, ry: number, turn = 90): Spot[] =>
  Array.from({ length: count }, (_, i): Spot => {
    const angle = ((turn + (360 * i) / count) * Math.PI) / 180;
    return [Math.round(rx * Math.cos(angle)), Math.round(ry * Math.sin(angle)) - 30];
  });

/** The shapes of boards, by how many places they have. */
const shapes: readonly Spot[][] = [
  rows([1, 2, 1], 310, 230),
  rows([1, 1, 2, 1], 310, 205),
  rows([2, 1, 2], 310, 240),
  rows([1, 2, 1, 2], 310, 205),
  rows([2, 2, 2], 290, 250),
  rows([1, 2, 2, 1], 290, 205),
  rows([2, 1, 2, 1, 2], 300, 170),
  [...ring(6, 220, 290), [0, -30]],
  rows([1, 3, 1, 3], 200, 180),
  rows([2, 3, 2], 200, 200),
  rows([3, 3, 3], 200, 210),
  rows([1, 2, 3, 2, 1], 200, 165),
  [...ring(8, 225, 330), [0, -30]],
  rows([3, 2, 3, 2], 200, 190),
  [...ring(8, 225, 335), [0, 75], [0, -135]],
  rows([2, 3, 2, 3], 200, 190),
  rows([1, 3, 3, 3, 1], 200, 165),
  rows([2, 3, 2, 3, 2], 200, 165),
  rows([3, 2, 3, 2, 3], 200, 165),
  rows([1, 2, 3, 3, 2, 1], 200, 150),
  rows([3, 3, 3, 3], 200, 190),
  rows([2, 3, 3, 3, 2], 200, 165),
];
/**
 * The index is the `shape` that `draft` takes.
 */
export const sizes = shapes.map(({ length }) => length);

const distance = ([ax, ay]: Spot, [bx, by]: Spot) => Math.hypot(ax - bx, ay - by);

/**
 * Its sign tells on which side of the line through the first two places the third lies; divided by
 * their distance, it is how far off that line.
 */
const side = ([ax, ay]: Spot, [bx, by]: Spot, [x, y]: Spot) => (bx - ax) * (y - ay) - (by - ay) * (x - ax);

function cross(spots: readonly Spot[], [a, b]: Link, [c, d]: Link): boolean {
  // Ways that meet at a place don't cross there.
  if (a === c || a === d || b === c || b === d) return false;
  const [pa, pb, pc, pd] = [a, b, c, d].map((i) => spots[i]);
  return side(pa, pb, pc) * side(pa, pb, pd) < 0 && side(pc, pd, pa) * side(pc, pd, pb) < 0;
}

/** Whether a way would run over another place. */
function isBarred(spots: readonly Spot[], [a, b]: Link): boolean {
  const [from, to] = [spots[a], spots[b]];
  const length = distance(from, to);
  return spots.some((spot, i) => {
    if (i === a || i === b) return false;
    // How far along the way the place's foot lies; beyond either end it can't bar the way.
    const along = ((spot[0] - from[0]) * (to[0] - from[0]) + (spot[1] - from[1]) * (to[1] - from[1])) / length;
    return along > 0 && along < length && Math.abs(side(from, to, spot)) / length < 80;
  });
}

const isWhole = (count: number, links: readonly Link[]): boolean =>
  stepCounts(linksOf(count, links), [0]).every(Number.isFinite);

/** A board of that shape with a share of the ways that don't cross, the same on both sides. */
export function draft(shape: number, share: number, dice: Dice): Draft | undefined {
  const spots = shapes[shape];
  // A place on the middle line is its own twin. The tolerance of 3 absorbs the rounding in `ring`.
  const twin = spots.map(([x, y]) => spots.findIndex((spot) => distance(spot, [-x, y]) < 3));
  const pairs: Link[][] = [];
  for (let a = 0; a < spots.length; a++)
    for (let b = a + 1; b < spots.length; b++) {
      if (distance(spots[a], spots[b]) > 322 || isBarred(spots, [a, b])) continue;
      const other: Link = [Math.min(twin[a], twin[b]), Math.max(twin[a], twin[b])];
      // Keeps each pair once: in the first shape [0, 1] brings [0, 2] along, so [0, 2] is skipped
      // when its turn comes. [1, 2] mirrors itself and stands alone.
      if (other[0] < a || (other[0] === a && other[1] < b)) continue;
      pairs.push(other[0] === a && other[1] === b ? [[a, b]] : [[a, b], other]);
    }
  const lengthOf = ([[a, b]]: readonly Link[]) => distance(spots[a], spots[b]);
  let links: Link[] = [];
  // Short ways first, so that the long ones fill what is left.
  for (const pair of dice.mix(pairs).sort((one, other) => Math.round((lengthOf(one) - lengthOf(other)) / 60)))
    if (![...links, pair[0]].some((link) => pair.some((one) => cross(spots, link, one)))) links.push(...pair);
  // A target, not a promise: taking a pair from 5 ways with a target of 4 leaves 3, and more stay
  // where the board would otherwise fall apart.
  const most = Math.round(share * links.length);
  for (const pair of dice.mix(pairs)) {
    if (links.length <= most) break;
    const rest = links.filter((link) => !pair.some(([a, b]) => a === link[0] && b === link[1]));
    if (isWhole(spots.length, rest)) links = rest;
  }
  return { spots, links };
}
