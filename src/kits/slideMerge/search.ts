import { type Direction, steps } from '../grids/cells';
import { afterSwipe, coverOf, isWon, type SlideBlocks, type SlideBoard, swipe } from './model';

export type SwipeMove = readonly [block: number, direction: Direction];

const directions = Object.keys(steps) as Direction[];

/** Every swipe that changes the board. */
export function* swipes(board: SlideBoard, blocks: SlideBlocks): Generator<[SwipeMove, SlideBlocks, isMerge: boolean]> {
  const cover = coverOf(board, blocks);
  for (const [number, block] of blocks.entries()) {
    if (!block) continue;
    for (const direction of directions) {
      const done = swipe(board, blocks, number, direction, cover);
      const isMerge = done.partner !== undefined;
      if (!isMerge && done.to.x === block.pos.x && done.to.y === block.pos.y) continue;
      yield [[number, direction], afterSwipe(blocks, number, done), isMerge];
    }
  }
}

/** Boards that look alike have one key, whichever block stands where. */
export const keyOf = (blocks: SlideBlocks): string =>
  blocks
    .map((block) => (block ? String.fromCharCode(block.level * 256 + block.pos.x * 16 + block.pos.y) : ''))
    .sort()
    .join('');

/** More blocks have too many boards before them, and more boards take too long to look at between two swipes. */
const [mostBlocks, mostBoards] = [5, 300];

/** Whether no swipes win any more: the last few blocks can't meet. */
export function isHopeless(board: SlideBoard, blocks: SlideBlocks): boolean {
  // Those that have merged away would only cost time.
  const start = blocks.filter(Boolean);
  if (start.length > mostBlocks) return false;
  const seen = new Set([keyOf(start)]);
  const boards: SlideBlocks[] = [start];
  // The newest first: so a win, or one board too many, comes soonest.
  for (let before = boards.pop(); before; before = boards.pop())
    for (const [, after] of swipes(board, before)) {
      const key = keyOf(after);
      if (seen.has(key)) continue;
      if (isWon(board, after) || seen.size === mostBoards) return false;
      seen.add(key);
      boards.push(after);
    }
  return true;
}
