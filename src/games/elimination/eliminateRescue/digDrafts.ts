import type { Dice } from '../../../kits/makers/Dice';
import type { Move } from '../../../kits/replay/solution';
import { rowsOf } from './heapDrafts';
import { type Kinds, packed, runsOf, transposed, without } from './model';
import { findRun, swapped, swapWord } from './player';
import { type DigLevel, exitHeight } from './things';

/** A part of the way: how far the heights of the columns are from its end, and the lines that are in sight. */
interface Leg {
  cost(heights: number[]): number;
  lowest: number;
  highest: number;
}

const heightsOf = (kinds: Kinds) => transposed(kinds).map((column) => column.filter((kind) => kind >= 0).length);
const dropped = (kinds: Kinds) => transposed(transposed(kinds).map((column) => packed(column.reverse()).reverse()));

/** Steps that lead down to the last column, while the first three stay above the gear. */
function stairs(heights: number[], gear: number, end: number): number {
  if (Math.min(...heights.slice(0, 3)) < gear || heights[4] < end) return Number.POSITIVE_INFINITY;
  return heights.reduce((sum, h, c) => sum + Math.max(0, h - Math.min(...heights.slice(0, c), c === 4 ? end : h)), 0);
}

function legsOf([low, high]: number[]): Leg[] {
  if (!low) return [{ cost: (heights) => heights[2], lowest: 0, highest: 9 }];
  const last = { cost: (heights: number[]) => stairs(heights, low, exitHeight), lowest: 3, highest: 9 };
  if (!high) return [last];
  const cost = (heights: number[]) =>
    Math.min(...heights) < low ? 99 : stairs([...heights].reverse(), high, Math.floor(high) - 2);
  return [{ cost, lowest: 8, highest: 14 }, last];
}

/** A board without a run, and the swaps that dig the role's way through it; nothing where the digger gets stuck, or is through in under `fewest` moves. */
export function digDraft(
  dice: Dice,
  lines: number,
  colours: number,
  gears: number[],
  fewest: number,
): DigLevel | undefined {
  let kinds: Kinds = Array.from({ length: lines }, () => []);
  for (const [l, line] of kinds.entries())
    for (let c = 0; c < 5; c++) {
      const makesRun = (k: number) =>
        (line[c - 1] === k && line[c - 2] === k) || (kinds[l - 1]?.[c] === k && kinds[l - 2]?.[c] === k);
      line.push(dice.pick(Array.from({ length: colours }, (_, k) => k).filter((k) => !makesRun(k))));
    }
  const rows = rowsOf(kinds);
  const solution: Move[] = [];
  for (const { cost, lowest, highest } of legsOf(gears)) {
    if (solution.length) solution.push({ wait: 7 });
    for (let left = cost(heightsOf(kinds)); left > 0; left = cost(heightsOf(kinds))) {
      const swaps = findRun(
        kinds,
        (cleared, next) => left - cost(heightsOf(without(next, cleared))),
        ([l]) => l >= lowest && l <= highest,
      );
      if (!swaps.length) return;
      solution.push(...swaps.map(swapWord));
      kinds = swaps.reduce(swapped, kinds);
      kinds = dropped(without(kinds, runsOf(kinds)));
    }
  }
  if (solution.length < fewest) return;
  return { scene: gears.length ? 'shaft' : 'burrow', rows, gears, solution };
}
