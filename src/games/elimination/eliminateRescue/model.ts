/** Kinds by line and column; −1 is an empty slot. */
export type Kinds = number[][];
export type Slot = readonly [line: number, column: number];

export const kindsOf = (rows: readonly string[]): Kinds =>
  rows.map((row) => [...row].map((sign) => (sign === '.' ? -1 : Number(sign))));

export const transposed = <T>(grid: T[][]): T[][] => (grid[0] ?? []).map((_, c) => grid.map((line) => line[c]));

/** The touching slots of one kind. */
export function groupAt(kinds: Kinds, [line, column]: Slot): Slot[] {
  const kind = kinds[line][column];
  const group: Slot[] = [[line, column]];
  const join = (l: number, c: number) => {
    if (kinds[l]?.[c] === kind && !group.some(([a, b]) => a === l && b === c)) group.push([l, c]);
  };
  if (kind < 0) return group;
  for (const [l, c] of group) {
    join(l - 1, c);
    join(l + 1, c);
    join(l, c - 1);
    join(l, c + 1);
  }
  return group;
}

/** All groups that a tap would clear. */
export function groupsOf(kinds: Kinds): Slot[][] {
  const seen = kinds.map((line) => line.map((kind) => kind < 0));
  const groups: Slot[][] = [];
  for (const [l, line] of kinds.entries())
    for (const c of line.keys()) {
      if (seen[l][c]) continue;
      const group = groupAt(kinds, [l, c]);
      for (const [a, b] of group) seen[a][b] = true;
      if (group.length > 2) groups.push(group);
    }
  return groups;
}

/** A line whose items have closed up towards its end. */
export const packed = (line: number[]): number[] => [...line.filter((k) => k < 0), ...line.filter((k) => k >= 0)];

/** After a tap, with line 0 on top: one fall, then one slide to the right. */
export const settled = (kinds: Kinds): Kinds => transposed(transposed(kinds).map(packed)).map(packed);

export function without(kinds: Kinds, slots: readonly Slot[]): Kinds {
  const left = kinds.map((line) => [...line]);
  for (const [l, c] of slots) left[l][c] = -1;
  return left;
}

/**
 * The slots in straight runs of three or more; empty ones make runs too. With `linesFirst`, a slot that a line has
 * taken counts for its column only where it begins the run.
 */
export function runsOf(kinds: Kinds, linesFirst = false): Slot[] {
  const width = kinds[0].length;
  const matched = new Set<number>();
  const flat = kinds.flat();
  const scan = (start: number, step: number, count: number, skips: boolean) => {
    let run = [start];
    for (let n = 1; n <= count; n++) {
      const i = start + n * step;
      if (n < count && flat[i] === flat[run[0]]) {
        if (!skips || !matched.has(i)) run.push(i);
        continue;
      }
      if (run.length > 2) for (const slot of run) matched.add(slot);
      run = [i];
    }
  };
  for (const l of kinds.keys()) scan(l * width, 1, width, false);
  for (let c = 0; c < width; c++) scan(c, width, kinds.length, linesFirst);
  return [...matched].map((i) => [Math.floor(i / width), i % width]);
}

export const isUniform = (line: readonly number[]): boolean => line.length > 2 && line.every((k) => k === line[0]);

const columnsOf = (kinds: Kinds): number[][] => transposed(kinds).map((items) => items.filter((kind) => kind >= 0));

/** From the first to behind the last column that hangs together with this one: only they exchange cells. */
function stretchOf(columns: readonly number[][], column: number): [from: number, to: number] {
  const gaps = [-1, ...columns.flatMap((items, c) => (items.length ? [] : [c])), columns.length];
  return [gaps.findLast((c) => c < column)! + 1, gaps.find((c) => c > column)!];
}
function hasThreeAlike(cells: readonly number[]): boolean {
  return cells.some((kind) => cells.filter((other) => other === kind).length > 2);
}

/**
 * Whether someone who stands `level` cells high in a column can never reach the last column. Line 0 is the lowest.
 * A column sinks below its left neighbour only by a run of its own, or by one that it begins.
 */
export function isWalledIn(kinds: Kinds, column: number, level: number): boolean {
  const columns = columnsOf(kinds);
  return columns.some(({ length }, wall) => {
    // Whoever is still outside, to the left of all columns, has the first one before him.
    if (wall <= Math.max(0, column) || length <= Math.max(level, columns[wall - 1].length)) return false;
    const [from, to] = stretchOf(columns, wall);
    return !hasThreeAlike(columns.slice(from, to).flat()) || (length < 3 && to - wall < 3);
  });
}

/** Whether a column has cells that no run can take any more. */
export function isLeftOver(kinds: Kinds, column: number): boolean {
  const columns = columnsOf(kinds);
  const { length } = columns[column];
  const [from, to] = stretchOf(columns, column);
  return length > 0 && (!hasThreeAlike(columns.slice(from, to).flat()) || (length < 3 && to - from < 3));
}
