/*
 * Makes the five levels by random search. `tighten` shuffles tapes about and keeps layouts that
 * leave few pieces free at a time, and `clear` plays each layout out to prove that it can be
 * solved. `clear` repeats on a grid the rules that MBCheckLogic applies to boxes, so the two must
 * change together. Fixed seeds give the same levels on each run.
 */
import { seeded, seedOf } from '../../../engine';
import { Dice } from '../../../kits/makers/Dice';
import type { Spot } from '../../../kits/replay/solution';
import type { Cut } from './art';
import { type MoveBlockLevel, spotOf, type Tape } from './level';

/**
 * The number is the most tapes a level may have. The corner is both shown to the player and read
 * by `make`, so its first two characters must stay side, then height.
 */
const plans: [idea: string, Cut, tapes: number, corner: string][] = [
  ['tape allows one axis', { columns: 3, rows: 3, size: 208 }, 6, '左上角'],
  ['two tapes lock a piece', { columns: 3, rows: 4, size: 208 }, 10, '右下角'],
  ['a chain of releases', { columns: 4, rows: 5, size: 160 }, 18, '右上角'],
  ['the way leads inwards', { columns: 4, rows: 6, size: 152 }, 24, '左下角'],
  ['one thread through a large picture', { columns: 5, rows: 7, size: 128 }, 36, '左上角'],
];

/** Columns to the right and rows down. */
const directions = [
  [-1, 0],
  [1, 0],
  [0, -1],
  [0, 1],
] as const;

/** Takes pieces while any is free; one that leaves only ever frees others. `choices` sums the free pieces of all turns. */
function clear({ columns, rows }: Cut, tapes: readonly Tape[], first: number) {
  // A Set keeps the order of insertion and drops the repeat, so `first` is tried before the others
  // and is the opening move whenever it is free.
  const left = new Set([first, ...Array(columns * rows).keys()]);
  // A tape holds only while both its pieces are left, and only against moves across its axis.
  // After that, the way must be empty as far as the border.
  const mayGo = (piece: number, [dx, dy]: readonly number[]) => {
    if (
      tapes.some(
        ([a, b, axis]) => (a === piece || b === piece) && left.has(a) && left.has(b) && axis === (dx ? 'y' : 'x'),
      )
    )
      return false;
    for (
      let x = (piece % columns) + dx, y = Math.floor(piece / columns) + dy;
      x >= 0 && x < columns && y >= 0 && y < rows;
      x += dx, y += dy
    )
      if (left.has(y * columns + x)) return false;
    return true;
  };
  const moves: { piece: number; dx: number; dy: number }[] = [];
  let choices = 0;
  while (left.size) {
    const free = [...left].flatMap((piece) => {
      const way = directions.find((direction) => mayGo(piece, direction));
      return way ? [{ piece, dx: way[0], dy: way[1] }] : [];
    });
    // Pieces are left but none can move, so the layout has no solution.
    if (!free.length) return undefined;
    // The opening counts eightfold: three free pieces cost 24 there and 3 on a later turn. This
    // presses the search towards a single way to begin.
    choices += free.length * (moves.length ? 1 : 8);
    moves.push(free[0]);
    left.delete(free[0].piece);
  }
  return { moves, choices };
}

/** Moves tapes about, one at a time, for as long as fewer pieces are free. */
function tighten(cut: Cut, most: number, first: number, dice: Dice): Tape[] {
  const { columns, rows } = cut;
  // Each piece lists its right and its lower neighbour, so a seam appears once, with the smaller
  // number first. A 3 by 3 cut has 12.
  const seams = Array.from({ length: columns * rows }, (_, a) => [
    ...(a % columns < columns - 1 ? [[a, a + 1]] : []),
    ...(a + columns < columns * rows ? [[a, a + columns]] : []),
  ]).flat();
  let tapes: Tape[] = [];
  let best = Number.POSITIVE_INFINITY;
  for (let i = 0; i < 9000; i++) {
    const [a, b] = dice.pick(seams);
    // The seam's old tape goes, so no seam bears two. Mixing the rest means that the cut to `most`
    // drops a random one.
    const others = dice.mix(tapes.filter((tape) => tape[0] !== a || tape[1] !== b));
    const next: Tape[] = [[a, b, dice.pick(['x', 'y'] as const)] as const, ...others].slice(0, most);
    const cleared = clear(cut, next, first);
    const cost = cleared ? cleared.choices + (cleared.moves[0].piece === first ? 0 : 500) : Number.POSITIVE_INFINITY;
    // Layouts without a solution are never kept. One time in twenty a cost higher by 1 is let
    // through, which helps the search out of a dead end.
    if (cleared && cost <= best + Number(dice.chance(0.05))) [tapes, best] = [next, cost];
  }
  return tapes;
}

export function make(): Record<string, MoveBlockLevel & { idea: string; solution: { drag: Spot[] }[] }> {
  const levels: ReturnType<typeof make> = {};
  for (const [i, [idea, cut, most, corner]] of plans.entries()) {
    // For the lower right corner of 3 columns and 4 rows this is 2 + 9 = 11, the last piece.
    const first = (corner[0] === '左' ? 0 : cut.columns - 1) + (corner[1] === '上' ? 0 : cut.columns * (cut.rows - 1));
    const tapes = tighten(cut, most, first, new Dice(seeded(seedOf(96, 'tapes', i + 1))));
    const { moves } = clear(cut, tapes, first)!;
    if (moves[0].piece !== first) throw new Error(`Level ${i + 1} does not begin in its corner.`);
    // The y step is subtracted because `dy` counts rows down while spots count upwards. Piece 0 of
    // the first cut, going left, is dragged from -208, 194 to -312, 194.
    const solution = moves.map(({ piece, dx, dy }) => {
      const [x, y] = spotOf(cut, piece);
      return {
        drag: [
          [x, y],
          [x + 0.5 * cut.size * dx, y - 0.5 * cut.size * dy],
        ] as Spot[],
      };
    });
    levels[79001 + i] = {
      idea,
      ...cut,
      motif: i,
      corner,
      tapes,
      ...(i === 0 && { guide: solution[0].drag }),
      solution,
    };
  }
  return levels;
}
