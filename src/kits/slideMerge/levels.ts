import type { Cell, Direction } from '../grids/cells';
import type { SlideBlocks, SlideBoard } from './model';

/** A board as it stands in a game's `levels.json`. */
export interface SlideMergeLevel {
  grid: [lines: number, columns: number];
  /** Lines and columns of a block of level 1, 2 … */
  sizes: [number, number][];
  blocks: [level: number, line: number, column: number][];
  /** Swipes: the block's place in the list, counted from 0, and the direction, such as "4 up". */
  solution: string[];
}

const cell = ([x, y]: [number, number]): Cell => ({ x, y });

export function readBoard({ grid, sizes, blocks }: SlideMergeLevel): { board: SlideBoard; blocks: SlideBlocks } {
  return {
    board: { lines: grid[0], columns: grid[1], sizes: sizes.map(cell) },
    blocks: blocks.map(([level, x, y]) => ({ level, pos: { x, y } })),
  };
}

export function readSwipe(word: string): [block: number, direction: Direction] {
  const [block, direction] = word.split(' ');
  return [Number(block), direction as Direction];
}

export function writeLevel(
  { lines, columns, sizes }: SlideBoard,
  blocks: SlideBlocks,
  solution: readonly (readonly [number, Direction])[],
): SlideMergeLevel {
  return {
    grid: [lines, columns],
    sizes: sizes.map(({ x, y }) => [x, y]),
    blocks: blocks.flatMap((block) => (block ? [[block.level, block.pos.x, block.pos.y]] : [])),
    solution: solution.map((swipe) => swipe.join(' ')),
  };
}
