export const side = 6;
/** The submarine's row; the exit is its last cell. */
export const lane = 2;

/**
 * Its upper left cell, its length, and whether it lies across, upright, or is a reef that never moves. A whale shark
 * stands upright, too, and is two columns wide.
 */
export type Block = readonly [
  column: number,
  row: number,
  length: number,
  kind: 'across' | 'upright' | 'whale' | 'reef',
];

/** "3:-2" takes block 3 two cells to the left or up. Block 0 is the submarine. */
export const moveOf = (word: string) => word.split(':').map(Number) as [block: number, cells: number];

export const isUpright = ([, , , kind]: Block) => kind === 'upright' || kind === 'whale';

export const slid = (block: Block, by: number): Block => {
  const [column, row, length, kind] = block;
  return isUpright(block) ? [column, row + by, length, kind] : [column + by, row, length, kind];
};

export const cellsOf = (block: Block): number[] => {
  const [column, row, length, kind] = block;
  const first = side * row + column;
  const cells = Array.from({ length }, (_, i) => first + i * (isUpright(block) ? side : 1));
  return kind === 'whale' ? cells.flatMap((cell) => [cell, cell + 1]) : cells;
};
