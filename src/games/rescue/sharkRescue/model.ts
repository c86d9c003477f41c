export const side = 6;
/** The submarine's row; the exit is its last cell. */
export const lane = 2;

/** Its upper left cell, its length, and whether it lies across, upright, or is a reef that never moves. */
export type Block = readonly [column: number, row: number, length: number, kind: 'across' | 'upright' | 'reef'];

/** "3:-2" takes block 3 two cells to the left or up. Block 0 is the submarine. */
export const moveOf = (word: string) => word.split(':').map(Number) as [block: number, cells: number];

export const slid = ([column, row, length, kind]: Block, by: number): Block =>
  kind === 'upright' ? [column, row + by, length, kind] : [column + by, row, length, kind];

export const cellsOf = ([column, row, length, kind]: Block): number[] =>
  Array.from({ length }, (_, i) => side * row + column + i * (kind === 'upright' ? side : 1));
