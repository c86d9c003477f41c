import type { Solution } from '../../src/kits/replay/solution';

/** One level, or one stage of it. */
export interface Listed {
  level: number;
  idea?: string;
  solution?: Solution;
}

/** So many of the numbers from 1 to `count`, evenly, with the first and the last. */
export function spread(count: number, most: number): number[] {
  const length = Math.min(count, most);
  return Array.from({ length }, (_, i) => 1 + Math.round((i * (count - 1)) / Math.max(1, length - 1)));
}

/** Each idea with its count and its first level, in the order in which they come. */
export function ideaLines(boards: readonly Listed[]): string[] {
  const ideas = [...new Set(boards.map(({ idea }) => idea))];
  return ideas.map((idea) => {
    const own = boards.filter((board) => board.idea === idea);
    return `${String(own.length).padStart(5)} × ${idea ?? '(none named)'}, from level ${own[0].level}`;
  });
}

/** The mean number of moves in each tenth of the list; "bot" where only the game's own player knows. */
export function lengthsByTenths(boards: readonly Listed[]): string {
  const parts = Math.min(10, boards.length);
  const edge = (i: number) => Math.round((i * boards.length) / parts);
  return Array.from({ length: parts }, (_, i) => {
    const lengths = boards.slice(edge(i), edge(i + 1)).flatMap(({ solution = [] }) => {
      if (solution.some((move) => typeof move === 'object' && 'bot' in move)) return [];
      return solution.filter((move) => typeof move === 'string' || !('wait' in move)).length;
    });
    return lengths.length ? (lengths.reduce((sum, length) => sum + length) / lengths.length).toFixed(1) : 'bot';
  }).join('  ');
}
