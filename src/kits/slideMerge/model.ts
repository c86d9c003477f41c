import { type Cell, type Direction, steps } from '../grids/cells';

export interface SlideBoard {
  readonly lines: number;
  readonly columns: number;
  /** The size of a block of level 1, 2 …; the last level wins. */
  readonly sizes: readonly Cell[];
}

export interface SlideBlock {
  readonly level: number;
  /** The top left cell. */
  readonly pos: Cell;
}

/** All blocks under their numbers; a block that has merged into another is gone. */
export type SlideBlocks = readonly (SlideBlock | undefined)[];

export interface Swipe {
  /** Where the block slides to; its own place when it can't move. */
  readonly to: Cell;
  /** The block that it then merges with. */
  readonly partner?: number;
  /** The merged block's place. */
  readonly mergedAt?: Cell;
  /** There is a partner, but no room for the bigger block. */
  readonly hasNoRoom?: boolean;
}

/** Which block covers each cell, line by line; −1 where none does. */
export function coverOf({ lines, columns, sizes }: SlideBoard, blocks: SlideBlocks): Int8Array {
  const cover = new Int8Array(lines * columns).fill(-1);
  blocks.forEach((block, number) => {
    if (!block) return;
    const size = sizes[block.level - 1];
    for (let x = 0; x < size.x; x++) {
      const from = (block.pos.x + x) * columns + block.pos.y;
      cover.fill(number, from, from + size.y);
    }
  });
  return cover;
}

const free = -1;
const outside = -2;

/** What a swipe does. The block slides until something stops it, and merges with the first equal one in line. */
export function swipe(
  board: SlideBoard,
  blocks: SlideBlocks,
  number: number,
  direction: Direction,
  cover = coverOf(board, blocks),
): Swipe {
  const { level, pos } = blocks[number]!;
  const size = board.sizes[level - 1];
  const step = steps[direction];
  const isTwin = (other: number) => {
    const block = blocks[other]!;
    return block.level === level && (block.pos.x === pos.x || block.pos.y === pos.y);
  };

  let to = pos;
  for (let { x, y } = pos; x >= 0 && y >= 0 && x < board.lines && y < board.columns; x += step.x, y += step.y) {
    const met = cover[x * board.columns + y];
    if (met !== free && met !== number) {
      if (!isTwin(met)) break;
      const mergedAt = roomToGrow(board, cover, level, blocks[met]!.pos, number, met);
      if (mergedAt) return { to: { x, y }, partner: met, mergedAt };
      return { to: before({ x, y }, size, direction), hasNoRoom: level < board.sizes.length };
    }
    const first = firstCovered(board, cover, { x, y }, size, number);
    // A long block reaches over its twin until both lie in one place.
    if (first === outside || (first !== free && !isTwin(first))) break;
    to = { x, y };
  }
  return { to };
}

/** The place of a block that touches the given cell from the side it came from. */
function before({ x, y }: Cell, size: Cell, direction: Direction): Cell {
  if (direction === 'up') return { x: x + 1, y };
  if (direction === 'down') return { x: x - size.x, y };
  return { x, y: direction === 'left' ? y + 1 : y - size.y };
}

/** The first block under a place, line by line, `free` or `outside`. The block that moves does not count. */
function firstCovered(board: SlideBoard, cover: Int8Array, at: Cell, size: Cell, moving: number): number {
  if (at.x < 0 || at.y < 0 || at.x + size.x > board.lines || at.y + size.y > board.columns) return outside;
  for (let x = at.x; x < at.x + size.x; x++) {
    for (let y = at.y; y < at.y + size.y; y++) {
      const met = cover[x * board.columns + y];
      if (met !== free && met !== moving) return met;
    }
  }
  return free;
}

/** Where the next level's block fits over the partner: in its place, else further left, else further up. */
function roomToGrow(
  board: SlideBoard,
  cover: Int8Array,
  level: number,
  at: Cell,
  moving: number,
  partner: number,
): Cell | undefined {
  const size = board.sizes[level - 1];
  const next = board.sizes[level];
  if (!next) return undefined;
  const isRoom = (x: number, y: number) => {
    if (x < 0 || y < 0 || x + next.x > board.lines || y + next.y > board.columns) return false;
    for (let line = x; line < x + next.x; line++) {
      for (let column = y; column < y + next.y; column++) {
        const met = cover[line * board.columns + column];
        if (met !== free && met !== moving && met !== partner) return false;
      }
    }
    return true;
  };
  for (let up = 0; up <= next.x - size.x; up++) {
    for (let left = 0; left <= next.y - size.y; left++) {
      if (isRoom(at.x - up, at.y - left)) return { x: at.x - up, y: at.y - left };
    }
  }
  return undefined;
}

/** The blocks after a swipe; the ones before stay as they are, so an undo is as simple as keeping them. */
export function afterSwipe(blocks: SlideBlocks, number: number, { to, partner, mergedAt }: Swipe): SlideBlocks {
  const { level } = blocks[number]!;
  if (partner === undefined) return blocks.with(number, { level, pos: to });
  return blocks.with(number, undefined).with(partner, { level: level + 1, pos: mergedAt! });
}

export const isWon = ({ sizes }: SlideBoard, blocks: SlideBlocks): boolean =>
  blocks.some((block) => block && block.level >= sizes.length);
