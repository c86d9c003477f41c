/*
 * Cuts every house into puzzle pieces and returns the result in the form of levels.json. For each
 * plan, `make` first tries the stored cut and keeps it if it still has one solution; otherwise
 * `cutHouse` repeats random partitions until one passes all its tests. A partition is a list of
 * maps from box to shape, which `share` changes in place before `cutOf` turns them into text. All
 * chance comes from one seeded source per level, so the order of the calls to `random` affects the
 * outcome.
 */
import { seeded, seedOf } from '../../engine';
import type { Random } from '../../engine/random';
import { BOX_TYPE, type Grid, SELECT_ONE_JIAO } from './FangWuPinTu_Data';
import levels from './levels.json';
import { boxList, type Cut, type Plan, rectOf, type Shape } from './plan';
import { type PerHouse, plans } from './plans';
import { cornerSides, fits, isCovered, isFillable } from './rules';

/** Another seed cuts the houses in another way. */
const seed = 1;
/** For each level: pieces, and how many boxes two of them share along a diagonal. */
const wishes: PerHouse<{ pieces: number; shared: number }> = [
  { pieces: 6, shared: 0 },
  { pieces: 7, shared: 0 },
  { pieces: 8, shared: 1 },
  { pieces: 9, shared: 2 },
  { pieces: 10, shared: 2 },
  { pieces: 12, shared: 3 },
];
/** A house that can be cut is cut after a few. */
const mostTries = 1000;
/** So large that a piece fits into the tray. */
const [widest, highest] = [4, 3];

type Spot = readonly [row: number, column: number];
type Cells = Map<string, Shape>;
const key = (row: number, column: number) => `${row},${column}`;
const spotOf = (name: string) => name.split(',').map(Number) as unknown as Spot;
const sides: Readonly<Record<string, Spot>> = { up: [-1, 0], down: [1, 0], left: [0, -1], right: [0, 1] };
/**
 * Neighbours may lie outside the house; callers sort them out by looking them up in a map.
 */
const beside = (name: string) => {
  const [r, c] = spotOf(name);
  return Object.values(sides).map(([dr, dc]) => key(r + dr, c + dc));
};

/**
 * An empty list gives undefined in spite of the type; `partition` relies on that to end up with an
 * empty piece, which it then rejects.
 */
const pick = <T>(list: readonly T[], random: Random): T => list[Math.floor(random() * list.length)];

/**
 * The boxes 2,3 and 2,4 and 3,4 give top 2, left 3, height 2 and width 2. Without names the
 * results would be infinite, so callers pass at least one.
 */
function extent(names: Iterable<string>) {
  const spots = [...names].map(spotOf);
  const [rows, columns] = [spots.map(([r]) => r), spots.map(([, c]) => c)];
  const [top, left] = [Math.min(...rows), Math.min(...columns)];
  return { top, left, height: Math.max(...rows) - top + 1, width: Math.max(...columns) - left + 1 };
}
const isHandy = (names: Iterable<string>) => {
  const { width, height } = extent(names);
  return width <= widest && height <= highest;
};

/** Cuts the house into connected pieces of much the same size; nothing when a rest is left over. */
function partition(plan: Plan, count: number, random: Random): Cells[] | undefined {
  const free = new Map<string, Shape>();
  for (const [r, line] of plan.entries())
    for (const [c, sign] of [...line].entries())
      if (sign !== '.' && sign !== 'W') free.set(key(r, c), sign === '/' ? 'b' : sign === '\\' ? 'a' : '1');
  const pieces: Cells[] = [];
  while (pieces.length < count) {
    const even = free.size / (count - pieces.length);
    // Sizes vary around the even share, and the last piece has to take all that is left. The
    // cottage has 38 boxes for 6 pieces, so the first aims at 38 / 6 = 6.33, give or take 1.2,
    // rounded to between 5 and 8.
    const size = pieces.length === count - 1 ? free.size : Math.round(even - 1.2 + 2.4 * random());
    const freedom = (name: string) => beside(name).filter((next) => free.has(next)).length;
    // Corners first: they are left over otherwise.
    const least = Math.min(...[...free.keys()].map(freedom));
    const piece: Cells = new Map();
    let next: string | undefined = pick(
      [...free.keys()].filter((name) => freedom(name) === least),
      random,
    );
    while (next && piece.size < size) {
      piece.set(next, free.get(next)!);
      free.delete(next);
      // A box that touches the piece on two sides is listed twice and so is twice as likely to be
      // drawn.
      const around = [...piece.keys()]
        .flatMap(beside)
        .filter((name) => free.has(name) && isHandy([...piece.keys(), name]));
      const tight = Math.min(...around.map(freedom));
      // In six cases out of ten the piece grows into the box with the fewest free neighbours,
      // which would otherwise tend to be cut off. With nothing around, `tight` is infinite and the
      // piece stops early.
      const wanted = random() < 0.6 ? around.filter((name) => freedom(name) === tight) : around;
      next = wanted.length ? pick(wanted, random) : undefined;
    }
    if (piece.size < 3 || !isHandy(piece.keys())) return undefined;
    pieces.push(piece);
  }
  return free.size ? undefined : pieces;
}

/** Each half with the sides on which it can hold on to its piece, and the half that remains. */
const halves: readonly (readonly [Shape, readonly string[], Shape])[] = [
  ['a', ['left', 'down'], 'd'],
  ['d', ['up', 'right'], 'a'],
  ['b', ['right', 'down'], 'c'],
  ['c', ['left', 'up'], 'b'],
];
/**
 * A half box has only two full sides, and at least one must touch a whole box of the same piece,
 * or the half would hang on by a point or a slope.
 */
const holds = (piece: Cells, name: string, half: Shape) => {
  const [r, c] = spotOf(name);
  const [, ways] = halves.find(([shape]) => shape === half)!;
  return ways.some((way) => piece.get(key(r + sides[way][0], c + sides[way][1])) === '1');
};

/** Two pieces divide a box in the middle of the house between them. */
function share(plan: Plan, pieces: readonly Cells[], random: Random): boolean {
  const options = pieces.flatMap((piece) =>
    [...piece].flatMap(([name, shape]) => {
      const [row] = spotOf(name);
      const rest = new Map([...piece].filter(([other]) => other !== name));
      // The giving piece must have five boxes or more and stay in one part without the shared box;
      // the size test also ensures that `isConnected` never gets an empty map.
      if (shape !== '1' || row === 0 || row === plan.length - 1 || piece.size < 5 || !isConnected(rest)) return [];
      return pieces
        .filter((other) => other !== piece && isHandy([...other.keys(), name]))
        .flatMap((other) =>
          halves
            .filter(([half, , remaining]) => holds(rest, name, half) && holds(other, name, remaining))
            .map(([half, , remaining]) => () => {
              // Nothing changes until one option is picked. Then both maps hold the box as a half,
              // so a later round can't divide it again.
              piece.set(name, half);
              other.set(name, remaining);
            }),
        );
    }),
  );
  if (!options.length) return false;
  pick(options, random)();
  return true;
}

function isConnected(piece: Cells): boolean {
  const [first] = piece.keys();
  const seen = new Set([first]);
  // A Set that grows during its loop also yields the new entries, so this walks through all boxes
  // that can be reached from the first.
  for (const name of seen) for (const next of beside(name)) if (piece.has(next)) seen.add(next);
  return seen.size === piece.size;
}

function cutOf(piece: Cells): Cut {
  const { top, left, width, height } = extent(piece.keys());
  const line = (r: number) =>
    Array.from({ length: width }, (_, c) => piece.get(key(top + r, left + c)) ?? '.').join('');
  return { at: [top, left], cells: Array.from({ length: height }, (_, r) => line(r)) };
}

/** How many ways there are to lay all pieces, counted up to `most`. */
export function countSolutions(boxes: Grid, pieces: readonly Grid[], most = 2): number {
  const lying = boxes.map((row) => row.map((): number[] => []));
  const left = new Set(pieces);
  const isOpen = (r: number, c: number) =>
    isFillable(boxes[r][c] as BOX_TYPE) && !isCovered(lying[r][c], r + 1, boxes.length);
  const open = (): Spot | undefined => {
    for (const [r, row] of boxes.entries()) for (const c of row.keys()) if (isOpen(r, c)) return [r, c];
    return undefined;
  };
  // Any full laying must cover the first open box, so it is enough to try each remaining piece
  // with each of its cells on that box. A box with only one half filled can still be open and is
  // then tried again.
  const search = (): number => {
    const spot = open();
    if (!spot) return left.size ? 0 : 1;
    let found = 0;
    for (const piece of [...left]) {
      const cells = piece.flatMap((row, a) => row.flatMap((cell, b) => (cell ? [[a, b, cell] as const] : [])));
      for (const [a, b] of cells) {
        // Shifts the piece so that its cell (a, b) lies on the open box: for box (2, 3) and cell
        // (1, 0), the cell (0, 1) lands on (1, 4).
        const places = cells.map(([r, c, cell]) => [spot[0] - a + r, spot[1] - b + c, cell] as const);
        const isFree = places.every(([r, c, cell]) => {
          const kind = boxes[r]?.[c] ?? BOX_TYPE.NULL;
          return isFillable(kind) && fits(cell, kind, lying[r][c][0]);
        });
        if (!isFree) continue;
        for (const [r, c, cell] of places) lying[r][c].push(cell);
        left.delete(piece);
        found += search();
        left.add(piece);
        // The piece is taken up again before the early return, so the caller finds the board as it
        // left it.
        for (const [r, c] of places) lying[r][c].pop();
        if (found >= most) return found;
      }
    }
    return found;
  };
  return search();
}

/** The first cut of a house that has one solution, no two pieces alike, and no piece that begins with half a column. */
export function cutHouse(plan: Plan, { pieces: count, shared }: (typeof wishes)[number], random: Random): Cut[] {
  const boxes = boxList(plan);
  for (let tries = 0; tries < mostTries; tries++) {
    const pieces = partition(plan, count, random);
    if (!pieces) continue;
    // Stops at the first box that can't be shared and starts over with a new partition, as the
    // maps may already be changed. With 0 to share, this passes at once.
    if (!Array.from({ length: shared }).every(() => share(plan, pieces, random))) continue;
    const cuts = pieces.map(cutOf);
    const rects = cuts.map((cut) => rectOf(plan, cut));
    if (new Set(rects.map((rect) => JSON.stringify(rect))).size < count) continue;
    if (rects.some((rect) => cornerSides(rect) !== SELECT_ONE_JIAO.NULL)) continue;
    // The full search comes last, after the cheaper tests have thrown out what they can.
    if (countSolutions(boxes, rects) !== 1) continue;
    return shuffled(cuts, random);
  }
  throw new Error(`This house can't be cut into ${count} pieces, ${shared} boxes shared:\n${plan.join('\n')}`);
}

function shuffled<T>(list: readonly T[], random: Random): T[] {
  return list
    .map((one) => [random(), one] as const)
    .sort(([a], [b]) => a - b)
    .map(([, one]) => one);
}

/** Players know the houses that are cut: each stays as it is for as long as its pieces fit in one way. */
function keptCut(plan: Plan, id: number): readonly Cut[] | undefined {
  // A level without stored pieces yields undefined, which makes the caller cut it anew.
  const pieces = (levels as unknown as Partial<Record<string, { pieces: readonly Cut[] }>>)[id]?.pieces;
  return pieces &&
    countSolutions(
      boxList(plan),
      pieces.map((cut) => rectOf(plan, cut)),
    ) === 1
    ? pieces
    : undefined;
}

/**
 * The seed and the wishes matter only for houses without a valid stored cut; changing them leaves
 * a kept house as it is.
 */
export function make(): Record<string, { pieces: readonly Cut[] }> {
  return Object.fromEntries(
    plans.map((plan, i) => [
      i + 1,
      { pieces: keptCut(plan, i + 1) ?? cutHouse(plan, wishes[i], seeded(seedOf(seed, i))) },
    ]),
  );
}
