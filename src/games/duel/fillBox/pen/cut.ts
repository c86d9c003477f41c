import type { Links } from '../../../../kits/graphs/links';

/** The fewest cells that part the sources from the sinks, of those that `canFill`; nothing where none will do. */
export function smallestCut(
  links: Links,
  sources: readonly number[],
  sinks: readonly number[],
  canFill: (cell: number) => boolean,
): number[] | undefined {
  // Each cell is a gate from 2i to 2i + 1, which lets one through where it can be filled.
  const plenty = 99;
  const room = Array.from({ length: 2 * links.length }, () => new Map<number, number>());
  const widen = (from: number, to: number, by: number) => room[from].set(to, (room[from].get(to) ?? 0) + by);
  for (const [cell, next] of links.entries()) {
    widen(2 * cell, 2 * cell + 1, canFill(cell) ? 1 : plenty);
    for (const to of next) widen(2 * cell + 1, 2 * to, plenty);
  }
  for (let flow = 0; flow <= 8; flow++) {
    const cameFrom = new Map(sources.map((cell) => [2 * cell, -1]));
    for (const from of cameFrom.keys())
      for (const [to, left] of room[from]) if (left > 0 && !cameFrom.has(to)) cameFrom.set(to, from);
    const reached = sinks.find((cell) => cameFrom.has(2 * cell));
    if (reached === undefined)
      return [...links.keys()].filter((cell) => cameFrom.has(2 * cell) && !cameFrom.has(2 * cell + 1));
    for (let to = 2 * reached, from = cameFrom.get(to)!; from >= 0; to = from, from = cameFrom.get(to)!) {
      widen(from, to, -1);
      widen(to, from, 1);
    }
  }
  return undefined;
}
