import { rowStep, type Shape } from './things';

// For the maker. Later tiles lie on earlier ones.

/** The first row of a column, and how many tiles it has. */
export type Column = readonly [top: number, length: number];

const hang = (x: number, [top, length]: Column): Shape =>
  Array.from({ length }, (_, i) => [x, 400 - rowStep * (top + i)] as const);
export const sideBySide = (columns: readonly Column[]): Shape =>
  columns.flatMap((column, i) => hang(94 * (i - (columns.length - 1) / 2), column));
/** Given from the left column to the middle one. */
export const mirrored = (half: readonly Column[]): Shape => sideBySide([...half, ...half.slice(0, -1).reverse()]);
/** Two short columns that lie across the seams of others, and hold both neighbours up. */
export const straps = (x: number, column: Column): Shape => [...hang(-x, column), ...hang(x, column)];

/** A row that lies sideways: from the middle on each tile lies on the one before, so that both ends are open. */
export function lying(length: number, y: number): Shape {
  const middle = (length - 1) / 2;
  const outwards = Array.from({ length }, (_, i) => i - middle).sort((a, b) => Math.abs(a) - Math.abs(b));
  return outwards.map((place) => [72 * place, y] as const);
}
export const rows = (lengths: readonly number[]): Shape => lengths.flatMap((length, i) => lying(length, 400 - 124 * i));

/** Each layer lies on the seams of the one below; a single tile ends it. */
export function pyramid(columns: number, lines: number): Shape {
  const layers = Math.min(columns, lines);
  return Array.from({ length: layers }).flatMap((_, layer) => {
    const [wide, high] = layer === layers - 1 ? [1, 1] : [columns - layer, lines - layer];
    return Array.from(
      { length: wide * high },
      (_, i) =>
        [92 * ((i % wide) - (wide - 1) / 2), 5 * layer + 112 * ((high - 1) / 2 - Math.floor(i / wide))] as const,
    );
  });
}

/** So many tiles on one place: only the top one is seen. */
export const heap = (x: number, y: number, height: number): Shape =>
  Array.from({ length: height }, (_, i) => [x, y + 9 * i] as const);
export const heaps = (columns: number, lines: number, height: number, pitch: number): Shape =>
  Array.from({ length: columns * lines }).flatMap((_, i) =>
    heap(pitch * ((i % columns) - (columns - 1) / 2), -180 * Math.floor(i / columns), height),
  );

/** None of these tiles shares a column with any other, so that one that is put back comes to lie where it was. */
export const loose = (shape: Shape): Shape => shape.map(([x, y], i) => [Number((x + (i + 1) / 100).toFixed(2)), y]);
