import { Draws } from '../../core/services/Draws';
import type { Random } from '../../engine/random';
import type { Cell } from '../grids/cells';
import { coverOf, isWon, type SlideBlock, type SlideBlocks, type SlideBoard } from '../slideMerge/model';
import { keyOf, type SwipeMove, swipes } from '../slideMerge/search';

/** Splits the last block until there are `count`, and drops them on the board. Nothing when they find no place. */
export function scatter(board: SlideBoard, count: number, random: Random): SlideBlocks | undefined {
  const draws = new Draws(random);
  const levels = [board.sizes.length];
  while (levels.length < count) {
    const split = draws.getRandomFromArr(levels.flatMap((level, i) => (level > 1 ? [i] : [])));
    if (split === undefined) return undefined;
    levels[split]--;
    levels.push(levels[split]);
  }
  const blocks: SlideBlock[] = [];
  for (const level of levels.sort((a, b) => b - a)) {
    const cover = coverOf(board, blocks);
    const size = board.sizes[level - 1];
    const places: Cell[] = [];
    for (let x = 0; x + size.x <= board.lines; x++) {
      for (let y = 0; y + size.y <= board.columns; y++) {
        const isFree = Array.from({ length: size.x * size.y }, (_, i) => {
          return cover[(x + Math.floor(i / size.y)) * board.columns + y + (i % size.y)];
        }).every((met) => met < 0);
        if (isFree) places.push({ x, y });
      }
    }
    const pos = draws.getRandomFromArr(places);
    if (!pos) return undefined;
    blocks.push({ level, pos });
  }
  return blocks;
}

interface Place {
  blocks: SlideBlocks;
  move?: SwipeMove;
  before?: Place;
}

function wayTo(place: Place): SwipeMove[] {
  const way: SwipeMove[] = [];
  for (let at = place; at.before; at = at.before) way.unshift(at.move!);
  return way;
}

/**
 * The shortest ways to the next merges, breadth first: all merges that take as few swipes as the nearest one, or
 * with `isWhole` the shortest way to the win.
 */
function search(board: SlideBoard, start: SlideBlocks, isWhole: boolean, most: number): Place[] {
  const seen = new Set([keyOf(start)]);
  let ring: Place[] = [{ blocks: start }];
  while (ring.length && seen.size < most) {
    const found: Place[] = [];
    const next: Place[] = [];
    for (const before of ring) {
      for (const [move, blocks, isMerge] of swipes(board, before.blocks)) {
        const key = keyOf(blocks);
        if (seen.has(key)) continue;
        seen.add(key);
        const place = { blocks, move, before };
        if (isWhole ? isWon(board, blocks) : isMerge) found.push(place);
        else next.push(place);
      }
    }
    if (found.length) return found;
    ring = next;
  }
  return [];
}

/** The shortest solution. Only for a handful of blocks. */
export function shortest(board: SlideBoard, blocks: SlideBlocks, most = 200_000): SwipeMove[] | undefined {
  const [won] = search(board, blocks, true, most);
  return won && wayTo(won);
}

/** A solution found from merge to merge, with some tries at random. */
export function solve(board: SlideBoard, start: SlideBlocks, random: Random, tries = 12): SwipeMove[] | undefined {
  const draws = new Draws(random);
  let best: SwipeMove[] | undefined;
  for (let i = 0; i < tries; i++) {
    const way: SwipeMove[] = [];
    let blocks = start;
    while (!isWon(board, blocks)) {
      const merged = draws.getRandomFromArr(search(board, blocks, false, 4000));
      if (!merged) break;
      way.push(...wayTo(merged));
      blocks = merged.blocks;
    }
    if (isWon(board, blocks) && !(best && best.length <= way.length)) best = way;
  }
  return best;
}

/** How many of 20 careless players win, who merge whatever they can and else swipe at random. */
export function carelessWins(board: SlideBoard, start: SlideBlocks, random: Random): number {
  const draws = new Draws(random);
  let wins = 0;
  for (let player = 0; player < 20; player++) {
    let blocks = start;
    for (let i = 0; i < 10 * start.length && !isWon(board, blocks); i++) {
      const options = [...swipes(board, blocks)];
      const merges = options.filter(([, , isMerge]) => isMerge);
      const option = draws.getRandomFromArr(merges.length ? merges : options);
      if (!option) break;
      blocks = option[1];
    }
    if (isWon(board, blocks)) wins++;
  }
  return wins;
}
