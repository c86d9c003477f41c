import type { Direction } from '../../../kits/grids/cells';

export enum EBEdge {
  Up,
  Left,
  Down,
  Right,
}

/** In the order of the edges. */
export const directions: readonly Direction[] = ['up', 'left', 'down', 'right'];

export interface BlockBoard {
  /** A square, from the top: a digit is a block's id, a dot an empty cell. */
  rows: string[];
  edgeIds: number[];
  solution?: string[];
}

/** The cells of each line, numbered row by row, in the order in which they are met from an edge. */
export function linesFrom(edge: EBEdge, rows: number, columns: number): number[][] {
  const upTo = (n: number) => Array.from({ length: n }, (_, i) => i);
  const lines =
    edge === EBEdge.Left || edge === EBEdge.Right
      ? upTo(rows).map((r) => upTo(columns).map((c) => r * columns + c))
      : upTo(columns).map((c) => upTo(rows).map((r) => r * columns + columns - 1 - c));
  return edge === EBEdge.Right || edge === EBEdge.Down ? lines.map((line) => line.reverse()) : lines;
}

/** How many blocks of a line, counted from the edge, go into it. */
export function vanishingOf<T>(ids: readonly T[], edgeId: T): number {
  const stays = ids.findIndex((id) => id !== edgeId);
  return stays < 0 ? ids.length : stays;
}

export const blocksIn = (cells: string): number => cells.replaceAll('.', '').length;

/** Answers what a swipe makes of a board that is written as one text. */
export function swiper(rows: number, columns: number, edgeIds: readonly number[]) {
  const lines = directions.map((_, edge) => linesFrom(edge, rows, columns));
  return (cells: string, edge: EBEdge): string => {
    const next = Array<string>(cells.length).fill('.');
    for (const line of lines[edge]) {
      const ids = line.map((i) => cells[i]).filter((id) => id !== '.');
      for (const [k, id] of ids.slice(vanishingOf(ids, `${edgeIds[edge]}`)).entries()) next[line[k]] = id;
    }
    return next.join('');
  };
}

/** Whether no swipes can clear another block. A board with too many ways to try counts as open. */
export function isStuck(cells: string, swipe: ReturnType<typeof swiper>): boolean {
  const count = blocksIn(cells);
  const seen = new Set([cells]);
  for (const state of seen) {
    if (seen.size > 300 || blocksIn(state) < count) return false;
    for (const edge of directions.keys()) seen.add(swipe(state, edge));
  }
  return count > 0;
}
