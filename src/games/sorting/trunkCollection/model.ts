import { Draws } from '../../../core/services/Draws';
import type { Random } from '../../../engine/random';
import { type Floor, type Kinds, layOut } from '../../../kits/exitBoard/floor';
import { type Cell, steps } from '../../../kits/grids/cells';

/** So many of a kind leave together. */
export const collectCount = 3;

export interface TrunkLevel {
  floor: Floor;
  /** Holding boxes that are open from the start. */
  boxes: number;
  /** `count` groups of trunks of the kind `type`; the groups of each entry are mixed among themselves. */
  levelInfos: { segmentInfos: { type: number; count: number }[] }[];
}

/** The trunks of each load, not yet mixed. */
export function loadsOf({ floor, levelInfos }: TrunkLevel, random: Random): number[][] {
  const draws = new Draws(random);
  const size = Math.ceil((floor.rows * floor.cols) / collectCount);
  const groups = levelInfos.flatMap(({ segmentInfos }) =>
    draws.shuffle(segmentInfos.flatMap(({ type, count }) => Array<number>(count).fill(type))),
  );
  const loads: number[][] = [];
  while (groups.length) loads.push(groups.splice(0, size).flatMap((type) => Array<number>(collectCount).fill(type)));
  return loads;
}

/** The kind whose third trunk comes first. */
export function firstGroup(kinds: readonly number[]): number | undefined {
  const counts = new Map<number, number>();
  return kinds.find((kind) => counts.set(kind, (counts.get(kind) ?? 0) + 1).get(kind) === collectCount);
}

interface Dig extends Cell {
  /** Trunks of other kinds that have to go first. */
  cost: number;
  /** The trunk to begin with. */
  first?: Cell;
}

const around = Object.values(steps);

/** The cheapest ways from the doors to the nearest `count` trunks of a kind. */
function digsTo({ rows, cols, exits }: Floor, grid: Kinds, kind: number, count: number): Dig[] {
  const seen = new Set<number>();
  const open: Dig[] = [];
  const found: Dig[] = [];
  const enter = (x: number, y: number, { cost, first }: Pick<Dig, 'cost' | 'first'>) => {
    if (x < 0 || x >= rows || y < 0 || y >= cols || seen.has(x * cols + y)) return;
    seen.add(x * cols + y);
    const there = grid[x][y];
    if (there === undefined) open.unshift({ x, y, cost, first });
    else if (there === kind) open.unshift({ x, y, cost, first: first ?? { x, y } });
    else open.push({ x, y, cost: cost + 1, first: first ?? { x, y } });
  };
  for (const { x, y } of exits) enter(x, y, { cost: 0 });
  for (let dig = open.shift(); dig && found.length < count; dig = open.shift()) {
    if (grid[dig.x][dig.y] === kind) found.push(dig);
    for (const { x, y } of around) enter(dig.x + x, dig.y + y, dig);
  }
  return found;
}

/** What a quick player taps: the next trunk on the way to the group that takes the fewest boxes. */
export function quickTap(floor: Floor, grid: Kinds, held: readonly number[]): Cell | undefined {
  let best: Cell | undefined;
  let least = Number.POSITIVE_INFINITY;
  for (const kind of new Set(grid.flat())) {
    if (kind === undefined) continue;
    const digs = digsTo(floor, grid, kind, collectCount - held.filter((one) => one === kind).length);
    const cost = digs.reduce((sum, dig) => sum + dig.cost + 1, 0);
    if (cost < least) [best, least] = [digs[0].first, cost];
  }
  return best;
}

/** Whether the quick player clears a load without tools. Loads hold whole groups, so each begins with empty boxes. */
export const clears = ({ floor, boxes }: TrunkLevel, load: readonly number[]): boolean =>
  !trunksLeft(floor, layOut(floor, [...load]), boxes);

/** How many trunks that player leaves because the boxes are full; none if all can go. Uses the grid up. */
export function trunksLeft(floor: Floor, grid: Kinds, boxes: number, waiting: readonly number[] = []): number {
  let held = [...waiting];
  let left = grid.flat().filter((kind) => kind !== undefined).length;
  for (; left > 0; left--) {
    const { x, y } = quickTap(floor, grid, held)!;
    held.push(grid[x][y]!);
    grid[x][y] = undefined;
    const group = firstGroup(held);
    held = held.filter((kind) => kind !== group);
    if (held.length >= boxes) break;
  }
  return left;
}
