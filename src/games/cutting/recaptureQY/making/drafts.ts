/*
 * Supplies the planners with strokes across given ground and with people placed around them.
 * Strokes come first: `layStrokes` collects lines that cut cleanly and differ enough from each
 * other. `freeSpots` then throws dice for places clear of them, and the three `people...`
 * functions choose from these by cell or by side of each stroke. All chance comes from the `dice`
 * handed in, so the order of its calls is part of the result. Undefined means that this throw did
 * not work out, and the caller may try another.
 */
import type { Point, Rect } from '../../../../engine';
import { area, pointInPolygon, rectsMeet, type Spot, segmentMeetsPolygon } from '../../../../engine/geometry';
import type { Dice } from '../../../../kits/makers/Dice';
import { cutPolygon } from '../../../../kits/shapes/cutPolygon';
import { type Being, type Board, type Stroke, strokesAlong } from '../board';
import type { Person } from '../level';
import { body, type Isle, inWorldOf, outlineOf } from '../things';

/** Ground, the strokes that are to part it, and people in the cells between them. */
export interface Draft {
  isles: readonly Isle[];
  outlines: readonly (readonly Point[])[];
  strokes: readonly Stroke[];
  people: Person[];
}

/**
 * The box is `of` moved to the place, then widened by `grown` on all four sides, so width and
 * height gain twice that.
 */
export const boxAt = (x: number, y: number, grown = 0, of = body): Rect => ({
  x: x + of.x - grown,
  y: y + of.y - grown,
  width: of.width + 2 * grown,
  height: of.height + 2 * grown,
});

export const beingOf = ({ at: [x, y], captor = false }: Person): Being => ({ at: { x, y }, captor, box: boxAt(x, y) });

export const boardOf = ({ outlines, people }: Pick<Draft, 'outlines' | 'people'>, alone = false): Board => ({
  pieces: outlines,
  beings: people.map(beingOf),
  alone,
});

const limits = { x: 350, low: -505, high: 412 } as const;

/** As far into the water as a finger likes to begin, but on the screen. */
function drawn(stroke: Stroke, reach = 46): Stroke | undefined {
  const [a, b] = stroke;
  const length = Math.hypot(b.x - a.x, b.y - a.y);
  // Goes on past `to`, away from `from`, and takes the longest reach that stays within the limits.
  // A level stroke ending at x 320 fails with 46, which gives 366, and settles at 30, which gives
  // 350. Below 20 it gives up.
  const out = (from: Point, to: Point): Point | undefined => {
    for (let far = reach; far >= 20; far -= 2) {
      const x = Math.round(to.x + ((to.x - from.x) * far) / length);
      const y = Math.round(to.y + ((to.y - from.y) * far) / length);
      if (Math.abs(x) <= limits.x && y >= limits.low && y <= limits.high) return { x, y };
    }
    return undefined;
  };
  // Each end is pushed out on its own, and the stroke counts only if both find room.
  const [from, to] = [out(b, a), out(a, b)];
  return from && to && [from, to];
}

/** A stroke through the ground that leaves no crumbs. */
function layStroke(outlines: readonly (readonly Point[])[], dice: Dice, through?: Point): Stroke | undefined {
  const ground = dice.pick(outlines);
  const [xs, ys] = [ground.map(({ x }) => x), ground.map(({ y }) => y)];
  // Keeps to the middle three fifths of the range: from 0 to 100 it picks between 20 and 80.
  const within = (list: readonly number[]) => {
    const [low, high] = [Math.min(...list), Math.max(...list)];
    return low + (high - low) * (0.2 + 0.6 * dice.random());
  };
  const middle = { x: within(xs), y: within(ys) };
  const angle = Math.PI * dice.random();
  const other = through ?? { x: middle.x + Math.cos(angle), y: middle.y + Math.sin(angle) };
  // With no beings there is nothing to break the line, so at most one stroke comes back, and it
  // runs through all the ground on that line, other isles included.
  const [stroke] = strokesAlong({ pieces: outlines, beings: [], alone: false }, middle, other);
  const ends = stroke && drawn(stroke);
  if (!ends) return undefined;
  // Each part must keep more than 12 percent of its outline. An outline that the stroke misses has
  // no parts and passes.
  const isClean = outlines.every((outline) => {
    const parts = cutPolygon(...ends, outline);
    return parts.every((part) => area(part) > 0.12 * area(outline));
  });
  return isClean ? ends : undefined;
}

/** As many strokes as wished, none close to another's direction and place. */
export function layStrokes(
  outlines: readonly (readonly Point[])[],
  count: number,
  dice: Dice,
  corner?: Point,
): Stroke[] | undefined {
  const strokes: Stroke[] = [];
  // After 60 throws it stops, so ground on which too few strokes fit ends in undefined and not in
  // an endless loop.
  for (let i = 0; i < 60 && strokes.length < count; i++) {
    const stroke = layStroke(outlines, dice, corner);
    if (!stroke) continue;
    const turnOf = ([a, b]: Stroke) => Math.atan2(b.y - a.y, b.x - a.x);
    const isOther = strokes.every((one) => {
      // The sine makes a stroke and its reverse count as the same direction. Strokes 20 degrees
      // apart give 0.34: enough with a corner, but without one their middles must lie more than
      // 170 apart.
      const turned = Math.abs(Math.sin(turnOf(one) - turnOf(stroke)));
      const [far] = [
        Math.hypot(
          (one[0].x + one[1].x - stroke[0].x - stroke[1].x) / 2,
          (one[0].y + one[1].y - stroke[0].y - stroke[1].y) / 2,
        ),
      ];
      return turned > (corner ? 0.3 : 0.45) || far > 170;
    });
    if (isOther) strokes.push(stroke);
  }
  return strokes.length === count ? strokes : undefined;
}

/**
 * The second test catches a stroke that begins inside the box, even if it crosses no side.
 */
export const meetsBox = ([a, b]: Stroke, { x, y, width, height }: Rect): boolean =>
  segmentMeetsPolygon(a, b, [
    { x, y },
    { x: x + width, y },
    { x: x + width, y: y + height },
    { x, y: y + height },
  ]) ||
  pointInPolygon(a, [
    { x, y },
    { x: x + width, y },
    { x: x + width, y: y + height },
    { x, y: y + height },
  ]);

/** Both feet and some grass round them. */
export const stands = (x: number, y: number, outlines: readonly (readonly Point[])[], room = 36): boolean =>
  outlines.some((outline) =>
    [
      [0, 0],
      [room, 0],
      [-room, 0],
      [0, 0.6 * room],
      [0, -0.7 * room],
    ].every(([dx, dy]) => pointInPolygon({ x: x + dx, y: y + dy }, outline)),
  );

/** Free places for people, off all strokes. */
export function freeSpots(
  { outlines, strokes }: Pick<Draft, 'outlines' | 'strokes'>,
  dice: Dice,
  clearance: number,
  tries = 160,
): Spot[] {
  const spots: Spot[] = [];
  const [xs, ys] = [outlines.flat().map(({ x }) => x), outlines.flat().map(({ y }) => y)];
  const [left, right, low, high] = [Math.min(...xs), Math.max(...xs), Math.min(...ys), Math.max(...ys)];
  for (let i = 0; i < tries; i++) {
    const x = Math.round(left + (right - left) * dice.random());
    const y = Math.round(low + (high - low) * dice.random());
    // Only ground and strokes are checked here. Spots may overlap each other, so whoever uses them
    // has to ask `isApart` as well.
    if (!stands(x, y, outlines) || strokes.some((stroke) => meetsBox(stroke, boxAt(x, y, clearance)))) continue;
    spots.push([x, y]);
  }
  return spots;
}

/**
 * Both boxes grow, so the space between two people is at least twice `gap`, 18 by default.
 */
export const isApart = ([x, y]: Spot, others: readonly { at: Spot }[], gap = 9): boolean =>
  others.every(({ at }) => !rectsMeet(boxAt(x, y, gap), boxAt(...at, gap)));

/** Which cell between the strokes a place lies in. */
function cellsOf({ outlines, strokes }: Pick<Draft, 'outlines' | 'strokes'>): Point[][] {
  let pieces = outlines.map((outline) => [...outline]);
  for (const [from, to] of strokes)
    pieces = pieces.flatMap((piece) => {
      const parts = cutPolygon(from, to, piece);
      // No parts means that the stroke misses this piece, which must then stay whole or it would
      // be lost. Cells without people are kept too, unlike in `afterStroke`.
      return parts.length ? parts : [piece];
    });
  return pieces;
}
const cellAt = (cells: readonly (readonly Point[])[], [x, y]: Spot): number =>
  cells.findIndex((cell) => pointInPolygon({ x, y }, cell));

export const islesOf = (isles: readonly Isle[]): Point[][] => isles.map((isle) => inWorldOf(isle, outlineOf(isle)));

/** One being in each cell. */
export function peopleApart(
  draft: Omit<Draft, 'people'>,
  dice: Dice,
  clearance: number,
  count: number,
  isWhole = true,
): Person[] | undefined {
  const cells = cellsOf(draft);
  const people: Person[] = [];
  const taken = new Set<number>();
  for (const at of freeSpots(draft, dice, clearance)) {
    const cell = cellAt(cells, at);
    // The first spot that fits a cell takes it; later ones in the same cell are passed over.
    if (taken.has(cell) || !isApart(at, people)) continue;
    taken.add(cell);
    people.push({ at });
  }
  // `isWhole` asks for somebody in every cell, even beyond `count`. Two crossing strokes make four
  // cells: a count of 3 then still needs four people, but only three without `isWhole`.
  return people.length >= (isWhole ? Math.max(count, cells.length) : count) ? people : undefined;
}

/** On which side of each stroke a place lies. */
const sidesOf = (strokes: readonly Stroke[], [x, y]: Spot): boolean[] =>
  strokes.map(([a, b]) => (b.x - a.x) * (y - a.y) > (b.y - a.y) * (x - a.x));

/** Targets in one cell, captors in the others: behind each stroke first somebody whom only that one keeps away. */
export function peopleHeld(
  draft: Omit<Draft, 'people'>,
  dice: Dice,
  clearance: number,
  [targets, captors]: readonly [number, number],
): Person[] | undefined {
  const { strokes } = draft;
  const spots = freeSpots(draft, dice, clearance);
  if (!spots.length) return undefined;
  // The first free spot decides where the targets live; everything else is measured from its
  // sides.
  const home = sidesOf(strokes, spots[0]);
  // The numbers of the strokes that part a place from home. With home [true, false], a place at
  // [false, false] gives [0]; an empty list means the same cell as home.
  const apartBy = (at: Spot) => sidesOf(strokes, at).flatMap((side, i) => (side === home[i] ? [] : [i]));
  const people: Person[] = [];
  // Walks the spots in order and takes those that are wanted and free. A spot in use is refused by
  // `isApart`, since its box meets itself.
  const add = (count: number, captor: boolean, isWanted: (by: readonly number[]) => boolean) => {
    let left = count;
    for (const at of spots) {
      if (!left) return true;
      if (!isWanted(apartBy(at)) || !isApart(at, people)) continue;
      people.push(captor ? { at, captor } : { at });
      left--;
    }
    return !left;
  };
  // The order matters: one target and one captor for each stroke come before the extras, which
  // could otherwise take their room. There is at least one captor for each stroke, so three
  // strokes with `captors` 2 still give three.
  const isDone =
    add(1, false, (by) => !by.length) &&
    strokes.every((_, i) => add(1, true, (by) => by.length === 1 && by[0] === i)) &&
    add(targets - 1, false, (by) => !by.length) &&
    add(Math.max(0, captors - strokes.length), true, (by) => by.length > 0);
  return isDone ? people : undefined;
}

/** Friends and captors in turn, as on a chessboard: neighbours are never on one side. */
export function peopleInTurn(
  draft: Omit<Draft, 'people'>,
  dice: Dice,
  clearance: number,
  count: number,
): Person[] | undefined {
  const people = peopleApart(draft, dice, clearance, count, false);
  if (!people) return undefined;
  // Crossing one stroke changes one side and so turns odd into even. With two crossing strokes,
  // opposite cells are alike and neighbours differ.
  const isOdd = ({ at }: Person) => sidesOf(draft.strokes, at).filter(Boolean).length % 2 === 1;
  // Chance decides whether the odd or the even cells hold the captors.
  const flip = dice.chance(0.5);
  return people.map((one): Person => (isOdd(one) === flip ? { ...one, captor: true } : one));
}
