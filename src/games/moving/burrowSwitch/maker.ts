import { seeded, seedOf } from '../../../engine';
import { type Cell, isSameCell } from '../../../kits/grids/cells';
import { CellLayout } from '../../../kits/grids/underFinger';
import { Dice } from '../../../kits/makers/Dice';
import { type BurrowLevel, flips, wordOf } from './board';

const seed = 69;

/** Each plan makes two gardens with the same answer, five levels apart. `thrice`: burrows that flip three times. */
const plans = [
  { idea: 'crosses cut off by the edge', lines: 4, columns: 4, taps: 3, thrice: 0 },
  { idea: 'a burrow flips three times', lines: 5, columns: 4, taps: 5, thrice: 1 },
  { idea: 'who is out must hide again', lines: 5, columns: 5, taps: 6, thrice: 2 },
  { idea: 'crosses overlap everywhere', lines: 6, columns: 5, taps: 8, thrice: 4 },
];

const flipCount = (taps: readonly Cell[], cell: Cell) => taps.filter((tap) => flips(tap, cell)).length;

/** Whether so many taps can do it. The first burrow that is off needs one of the taps around it. */
function canSolve(burrows: readonly Cell[], left: number, taps: Cell[] = []): boolean {
  const off = burrows.find((cell) => flipCount(taps, cell) % 2 === 0);
  if (!off || !left) return !off;
  return burrows.some((tap) => flips(tap, off) && !taps.includes(tap) && canSolve(burrows, left - 1, [...taps, tap]));
}

function hangsTogether(burrows: readonly Cell[]): boolean {
  const reached = new Set([burrows[0]]);
  for (const cell of reached) for (const other of burrows) if (flips(cell, other)) reached.add(other);
  return reached.size === burrows.length;
}

function pair({ idea, lines, columns, taps: count, thrice }: (typeof plans)[number], dice: Dice): BurrowLevel[] {
  const { cells } = new CellLayout(lines, columns, 1);
  const spans = (burrows: Cell[]) =>
    new Set(burrows.map(({ x }) => x)).size === lines && new Set(burrows.map(({ y }) => y)).size === columns;
  const isGood = (burrows: Cell[]) => spans(burrows) && hangsTogether(burrows) && !canSolve(burrows, count - 1);
  for (let tries = 0; tries < 2_000_000; tries++) {
    const taps = dice.mix(cells).slice(0, count);
    if (taps.some((tap) => flipCount(taps, tap) % 2 === 0)) continue;
    const full = cells.filter((cell) => flipCount(taps, cell) % 2);
    if (full.length < 0.6 * cells.length) continue;
    if (full.filter((cell) => flipCount(taps, cell) > 1).length < thrice || !isGood(full)) continue;
    const planted = dice.mix(full.filter((cell) => !taps.includes(cell))).slice(0, Math.ceil(count / 2));
    const small = full.filter((cell) => !planted.includes(cell));
    if (!isGood(small)) continue;
    const solution = cells.filter((cell) => taps.includes(cell)).map(wordOf);
    return [small, full].map((burrows) => ({
      idea,
      board: Array.from({ length: lines }, (_, x) =>
        Array.from({ length: columns }, (_, y) => (burrows.some((b) => isSameCell(b, { x, y })) ? 'o' : '.')).join(''),
      ),
      solution,
    }));
  }
  throw new Error(`No garden was found for "${idea}".`);
}

export function make(): Record<string, BurrowLevel> {
  const pairs: BurrowLevel[][] = [
    [
      { idea: 'a tap flips a cross', board: ['.o.', 'ooo', '.o.'], solution: ['[2,2]'] },
      { idea: 'a cross with an arm missing', board: ['.o.', '.oo', '.o.'], solution: ['[2,2]'] },
    ],
    ...plans.map((plan, i) => pair(plan, new Dice(seeded(seedOf(seed, 'board', i + 2))))),
  ];
  return Object.fromEntries(pairs.flatMap((two, i) => two.map((level, late) => [57001 + i + 5 * late, level])));
}
