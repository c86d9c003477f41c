import type { Placed } from '../common/mahjong/PileTile';
import { mostFresh, shortColumn } from './things';

const nearest = (to: Placed, tiles: readonly Placed[]) => Math.min(...tiles.map(({ y }) => Math.abs(y - to.y)));

/** If the taken tile leaves its column short, moves that down and answers where fresh tiles go, the lowest first. */
export function makeRoom(taken: Placed, board: readonly Placed[], reserve: number): Placed[] {
  const column = board.filter(({ x }) => x === taken.x);
  if (!reserve || !column.length || column.length > shortColumn) return [];
  const spacing = nearest(taken, column);
  const { x, y, zIndex } = column.reduce((top, tile) => (tile.y > top.y ? tile : top));
  const count = Math.min(reserve, mostFresh);
  for (const tile of column) tile.y -= spacing * count;
  return Array.from({ length: count }, (_, i) => ({ x, y: y - (count - 1 - i) * spacing, zIndex: zIndex - 1 - i }));
}

/** How high a tile that is put back hangs under its column; nowhere in a column of fewer than two. */
export function placeBelow(x: number, board: readonly Placed[]): number | undefined {
  const [reference, ...others] = board.filter((tile) => tile.x === x);
  if (!others.length) return undefined;
  return Math.min(reference.y, ...others.map(({ y }) => y)) - nearest(reference, others);
}

/** A column that undone tiles have made longer than the table moves closer together. */
export function closeUp(column: readonly Placed[], lowest: number): void {
  const downwards = column.toSorted((a, b) => b.y - a.y);
  if (downwards.length < 2 || downwards.at(-1)!.y >= lowest) return;
  const { y } = downwards[0];
  for (const [i, tile] of downwards.entries()) tile.y = y - (i * (y - lowest)) / (downwards.length - 1);
}
