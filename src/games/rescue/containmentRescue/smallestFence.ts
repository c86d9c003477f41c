import { type Cell, steps } from '../../../kits/grids/cells';
import { cellsWith } from '../common/country/plan';

/**
 * The fewest free cells whose stakes part all catchers from all captives; nothing if no stakes can. Every cell is a
 * pipe from its entrance to its exit, and a free one carries one way only: the fence stands where the pipes are full.
 */
export function smallestFence(map: readonly string[], most = 12): Cell[] | undefined {
  const entrance = ({ x, y }: Cell) => 2 * (x * map[0].length + y);
  const source = 2 * map.length * map[0].length;
  const sink = source + 1;
  const room = Array.from({ length: sink + 1 }, () => new Map<number, number>());
  const widen = (from: number, to: number, by: number) => room[from].set(to, (room[from].get(to) ?? 0) + by);
  for (const cell of cellsWith(map, '.=Wr')) {
    const [sign, at] = [map[cell.x][cell.y], entrance(cell)];
    widen(at, at + 1, sign === '.' ? 1 : Infinity);
    if (sign === 'W') widen(source, at, Infinity);
    if (sign === 'r') widen(at + 1, sink, Infinity);
    for (const step of Object.values(steps)) {
      const next = { x: cell.x + step.x, y: cell.y + step.y };
      if (map[next.x]?.[next.y]) widen(at + 1, entrance(next), Infinity);
    }
  }
  for (let ways = 0; ways <= most; ways++) {
    const cameFrom = new Map([[source, source]]);
    for (const from of cameFrom.keys())
      for (const [to, left] of room[from]) if (left > 0 && !cameFrom.has(to)) cameFrom.set(to, from);
    if (!cameFrom.has(sink))
      return cellsWith(map, '.').filter((cell) => cameFrom.has(entrance(cell)) && !cameFrom.has(entrance(cell) + 1));
    for (let to = sink; to !== source; to = cameFrom.get(to)!) {
      widen(cameFrom.get(to)!, to, -1);
      widen(to, cameFrom.get(to)!, 1);
    }
  }
  return undefined;
}
