import { stepCounts } from '../../../../kits/graphs/links';
import type { Dice } from '../../../../kits/makers/Dice';
import { smallestCut } from './cut';

export interface PenPlan {
  idea: string;
  columns: number;
  /** With the one outside the board. */
  rows: number;
  stock: number;
  movers?: number;
  targets?: number;
  /** Whether walling somebody in on the spot may do. */
  ring?: boolean;
  /** Those round whom the stock is too small, also a few steps away: targets, or everybody. */
  wide?: 'targets' | 'all';
  /** In how many places, apart from each other, there is a gap to close. */
  places?: number;
}

/** Into how many groups of touching cells these fall, also at their corners. */
function placesOf(cells: readonly number[], columns: number): number {
  const touch = (a: number, b: number) =>
    Math.abs((a % columns) - (b % columns)) < 2 && Math.abs(Math.floor(a / columns) - Math.floor(b / columns)) < 2;
  const links = cells.map((a) => [...cells.keys()].filter((i) => touch(a, cells[i])));
  const met = new Set<number>();
  return cells.filter((_, i) => {
    if (met.has(i)) return false;
    for (const [place, steps] of stepCounts(links, [i]).entries()) if (Number.isFinite(steps)) met.add(place);
    return true;
  }).length;
}

function strewn({ columns, rows, movers = 1, targets = 1, ring }: PenPlan, isCorner: boolean, dice: Dice): string[] {
  const share = ring ? 0.12 : 0.2 + 0.12 * dice.random();
  const open = dice.between(2, 4, 1);
  const isTaken = (i: number) => (i < columns ? isCorner && i < columns - open : dice.chance(share));
  const cells: string[] = Array.from({ length: rows * columns }, (_, i) => (isTaken(i) ? '#' : '.'));
  const [target, ...others] = dice.mix([...cells.keys()].slice(columns));
  // The cell above the corner counts only where somebody stands right under it.
  if (isCorner) others[0] = 2 * columns - 1;
  for (const cell of others.slice(0, movers)) cells[cell] = 'W';
  // Side by side, so that whoever reaches one reaches both.
  for (let i = 0; i < targets; i++) cells[target + (target % columns ? -i : i)] = 'S';
  return cells;
}

/** A map whose stock is just enough, and only with a cell outside the board; answers it with the cells to fill. */
export function penFor(plan: PenPlan, isCorner: boolean, dice: Dice): { map: string[]; cut: number[] } {
  const { columns, rows, stock, movers = 1, ring, wide, places = 1 } = plan;
  for (let tries = 0; tries < 400000; tries++) {
    const cells = strewn(plan, isCorner, dice);
    const where = (kind: string) => [...cells.keys()].filter((i) => cells[i] === kind);
    const links = cells.map((_, i) =>
      [i - columns, i + columns, i % columns ? i - 1 : -1, (i + 1) % columns ? i + 1 : -1].filter(
        (to) => cells[to] && cells[to] !== '#',
      ),
    );
    const [wolves, sheep] = [where('W'), where('S')];
    const steps = stepCounts(links, sheep);
    const isFar = wolves.length === movers && wolves.every((cell) => steps[cell] >= 5);
    if (!isFar || cells.some((held, i) => held !== '#' && !Number.isFinite(steps[i]))) continue;
    const around = (group: number[]) =>
      new Set(group.flatMap((cell) => links[cell]).filter((cell) => cells[cell] === '.')).size;
    if (Boolean(ring) !== Math.min(around(wolves), around(sheep)) <= stock) continue;
    const cutOf = (canFill: (cell: number) => boolean) =>
      smallestCut(links, wolves, sheep, (cell) => cells[cell] === '.' && canFill(cell));
    if (cutOf(() => true)?.length !== stock || (cutOf((cell) => cell >= columns)?.length ?? 99) <= stock) continue;
    const cut = cutOf((cell) => !isCorner || cell >= columns - 1);
    if (cut?.length !== stock) continue;
    const closesRound = (group: number[], reach: number) => {
      const away = stepCounts(links, group);
      return (cutOf((cell) => away[cell] <= reach)?.length ?? 99) <= stock;
    };
    if (wide && (closesRound(sheep, 3) || (wide === 'all' && closesRound(wolves, 2)))) continue;
    if (placesOf(cut, columns) < places) continue;
    return { map: Array.from({ length: rows }, (_, y) => cells.slice(y * columns, (y + 1) * columns).join('')), cut };
  }
  throw new Error(`No map for ${JSON.stringify(plan)}.`);
}
