import { dealUntil } from '../../../kits/exitBoard/floor';

export enum MergingBalloonColor {
  绿,
  粉红,
  蓝,
  海蓝,
  橘黄,
  红,
  紫,
  黄,
  青,
}

export interface MergingBalloonLevelCfg {
  color: MergingBalloonColor;
  /** Groups of three. */
  colorGroupCount: number;
}
export interface MergingBalloonSegmentCfg {
  segmentCfg: MergingBalloonLevelCfg[];
}

export interface BalloonLevel {
  /** Seven at the least: with fewer, odd columns would be drawn behind the next row. */
  maxColCount: number;
  maxRowCount: number;
  /** Open at the start. */
  disks: number;
  segmentCfgs: MergingBalloonSegmentCfg[];
}

/** Row 0 is the front. */
export type Rows<T> = (T | undefined)[][];
export type Place = readonly [row: number, col: number];

/** The two cells that cover one from the sides: odd columns stand half a row further back. */
export function beside(row: number, col: number): Place[] {
  const line = col % 2 ? row : row - 1;
  return [
    [line, col - 1],
    [line, col + 1],
  ];
}

export const isFree = <T>(rows: Rows<T>, row: number, col: number): boolean =>
  rows[row - 1]?.[col] === undefined && beside(row, col).every(([r, c]) => rows[r]?.[c] === undefined);

export function inRows<T>(cells: readonly T[], width: number): T[][] {
  return Array.from({ length: Math.ceil(cells.length / width) }, (_, row) =>
    cells.slice(row * width, (row + 1) * width),
  );
}

/** A quick player looks no deeper into the bunch than this many balloons. */
const sight = 4;

/**
 * What a quick player takes next, on the way to the three alike that leave least in the disks. Sets of cells are
 * lists of row × 16 + column, those in front first.
 */
export function quickTap(rows: Rows<number>, held: readonly number[]): Place | undefined {
  const needs = new Map<number, number[]>();
  const byColour: number[][][] = [];
  for (const [row, line] of rows.entries())
    for (const parity of [0, 1])
      for (let col = parity; col < line.length; col += 2) {
        const colour = line[col];
        // Most are out of sight behind the one in front, and dealing asks often.
        if (colour === undefined || (rows[row - 1]?.[col] !== undefined && !needs.has(16 * row - 16 + col))) continue;
        const covers = [[row - 1, col], ...beside(row, col)].filter(([r, c]) => rows[r]?.[c] !== undefined);
        if (covers.some(([r, c]) => !needs.has(16 * r + c))) continue;
        const cells = [...new Set(covers.flatMap(([r, c]) => needs.get(16 * r + c)!)), 16 * row + col];
        if (cells.length > sight) continue;
        needs.set(16 * row + col, cells);
        byColour[colour] = [...(byColour[colour] ?? []), cells];
      }
  let best: { cost: number; cell: number } | undefined;
  byColour.forEach((ways, colour) => {
    const missing = 3 - (held.filter((one) => one === colour).length % 3);
    const nearest = ways.sort((a, b) => a.length - b.length).slice(0, missing);
    const cells = new Set(nearest.flat());
    const cost = 2 * cells.size - missing + 10 * (missing - nearest.length);
    if (!best || cost < best.cost) best = { cost, cell: nearest[0][0] };
  });
  return best && [best.cell >> 4, best.cell % 16];
}

/** A stage in play: the balloons on the board, the rows behind them, and what the disks hold. */
export interface Bunch {
  rows: Rows<number>;
  waiting: readonly (readonly number[])[];
  held: readonly number[];
  disks: number;
}

/** How many balloons are left when a quick player's disks are full; none when all of them could be taken. */
export function leftBy(bunch: Bunch): number {
  const rows = bunch.rows.map((line) => [...line]);
  const waiting = bunch.waiting.map((line) => [...line]);
  let held = [...bunch.held];
  let left = [...rows, ...waiting].flat().filter((cell) => cell !== undefined).length;
  const moveUp = () => {
    if (!rows.length || rows[0].some((cell) => cell !== undefined)) return;
    rows.shift();
    rows.push(...waiting.splice(0, 1));
  };
  for (moveUp(); left > 0; left--) {
    const place = quickTap(rows, held);
    if (!place) break;
    const [row, col] = place;
    const colour = rows[row][col]!;
    rows[row][col] = undefined;
    held.push(colour);
    if (held.filter((one) => one === colour).length === 3) held = held.filter((one) => one !== colour);
    if (held.length >= bunch.disks) break;
    moveUp();
  }
  return left;
}

/** Whether a player gets through a queue without tools. */
export function wins(level: BalloonLevel, queue: readonly number[]): boolean {
  const waiting = inRows(queue, level.maxColCount);
  const rows = waiting.splice(0, level.maxRowCount);
  return !leftBy({ rows, waiting, held: [], disks: level.disks });
}

type Shuffle = (colours: number[]) => number[];

export const dealQueue = ({ segmentCfgs }: BalloonLevel, shuffle: Shuffle): number[] =>
  segmentCfgs.flatMap(({ segmentCfg }) =>
    shuffle(segmentCfg.flatMap(({ color, colorGroupCount }) => Array<number>(3 * colorGroupCount).fill(color))),
  );

export const fairQueue = (level: BalloonLevel, shuffle: Shuffle): number[] =>
  dealUntil(
    () => dealQueue(level, shuffle),
    (queue) => wins(level, queue),
  );
