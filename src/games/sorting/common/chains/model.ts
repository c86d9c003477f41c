import type { Stacks } from '../../../../kits/stackSort/model';
import type { Puzzle } from '../../../../kits/stackSort/solve';

/** A board of chains as it stands in `levels.json`. */
export interface ChainLevel {
  idea: string;
  /** A text for each column: the kind of its sign, then those of its items from the top down. */
  chains: string[];
  solution: string[];
}

/** The item at `depth` (the sign is 0) goes with all below it to the end of another column. Written "2.1>0". */
export type ChainMove = readonly [from: number, depth: number, to: number];

export const readChainMove = (word: string): ChainMove => word.split(/[.>]/).map(Number) as [number, number, number];
export const writeChainMove = ([from, depth, to]: ChainMove): string => `${from}.${depth}>${to}`;

/** Every item that hangs on another kind has to be moved once. */
const wrongLinks = (columns: Stacks): number =>
  columns.reduce((sum, column) => sum + column.filter((kind, i) => i > 0 && kind !== column[i - 1]).length, 0);

/** With the sign as a column's first link there is one rule: a chain hangs itself on its first item's kind. */
export const chainPuzzle: Puzzle<ChainMove> = {
  *next(columns) {
    for (const [from, source] of columns.entries())
      for (let depth = 1; depth < source.length; depth++)
        for (const [to, target] of columns.entries()) {
          if (to === from || target.at(-1) !== source[depth]) continue;
          yield [
            [from, depth, to],
            columns.with(from, source.slice(0, depth)).with(to, [...target, ...source.slice(depth)]),
          ];
        }
  },
  isWon: (columns) => wrongLinks(columns) === 0,
  key: (columns) => columns.map((column) => String.fromCharCode(...column)).join('\0'),
  estimate: wrongLinks,
};

/**
 * Sorted or not: under the wrong signs nothing may hang anywhere else. Where two signs are of one kind, what hangs right
 * can still go to and fro between them.
 */
export function isStuck(columns: Stacks): boolean {
  if (chainPuzzle.isWon(columns)) return false;
  const later = Array.from(chainPuzzle.next(columns), ([, after]) => after);
  const isOneKindEach = columns.every(([, ...items]) => new Set(items).size < 2);
  return !later.length || (isOneKindEach && later.every((after) => wrongLinks(after) >= wrongLinks(columns)));
}
