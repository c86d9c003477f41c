/** A board of boxes as it stands in `levels.json`. Lists go by box, row by row; the middle one is the starting area. */
export interface OrangeLevel {
  idea: string;
  need: number;
  slots: number[];
  oranges: number[];
  /** Seconds. */
  time: number;
  solution: string[];
}

/** Top, bottom, left and right; a corner counts for both of its sides. */
export function sideTotals(counts: readonly number[], rows = 3, columns = 3): number[] {
  const totals = [0, 0, 0, 0];
  for (const [i, count] of counts.entries()) {
    const [row, column] = [Math.floor(i / columns), i % columns];
    if (row === 0) totals[0] += count;
    else if (row === rows - 1) totals[1] += count;
    if (column === 0) totals[2] += count;
    else if (column === columns - 1) totals[3] += count;
  }
  return totals;
}

/** The top has what is needed, and every total is 0 or equals all before it. */
export const isSettled = (totals: readonly number[], need: number): boolean =>
  totals[0] === need &&
  totals.every((total, j) => total === 0 || totals.slice(0, j).every((earlier) => earlier === total));
