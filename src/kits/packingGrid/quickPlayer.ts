import { type Deal, PackingGrid, type Piece } from './PackingGrid';

/** What a player taps who sees the grid and two boxes and does not plan: a wanted piece, or the cheapest way to one. */
export function quickChoice(grid: PackingGrid): Piece | undefined {
  const { wanted, columns, lines } = grid;
  const free = grid.tappable.find(({ kind }) => kind === wanted);
  if (free) return free;
  const next = grid.boxes[grid.curBoxIndex + 1];
  const costOf = (column: Piece[]) => {
    const seen = column.slice(0, lines);
    const depth = seen.findIndex(({ kind }) => kind === wanted);
    if (depth < 0) return column.length ? 100 - Number(column[0].kind === next) : Number.POSITIVE_INFINITY;
    return seen.slice(0, depth).reduce((sum, { kind }) => sum + (kind === next ? 0.6 : 1), 0);
  };
  const costs = columns.map(costOf);
  return columns[costs.indexOf(Math.min(...costs))][0];
}

/** Plays a deal to its end without tools. Answers whether it is won. */
export function isWonBy(choose: typeof quickChoice, lines: number, columns: number, deal: Deal): boolean {
  const grid = new PackingGrid(lines, columns, deal);
  while (!grid.isWon) {
    grid.isBoxInPlace = true;
    grid.load();
    if (grid.isLost) return false;
    if (grid.isBoxFull) grid.nextBox();
    else grid.take(choose(grid)!);
  }
  return true;
}
