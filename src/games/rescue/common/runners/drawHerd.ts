import type { Cell } from '../../../../kits/grids/cells';
import type { Dice } from '../../../../kits/makers/Dice';
import { cellsWith } from '../country/plan';
import { cellsOf, headings, type Runner } from './herd';

interface HerdPlan {
  /** Animals may stand on "#". Where there is a track, "o", their ways must end on it; else they end at the edge. */
  map: readonly string[];
  /** How often the next to leave is the one who has waited longest: 1 makes one long chain. */
  chained: number;
  /** The share of animals who try to stand upright, by cell. */
  upright?: (cell: Cell) => number;
  /** Their number is a multiple of this. */
  per?: number;
}

export interface Herd {
  /** In an order in which they can leave. */
  runners: Runner[];
  /** For each, the length of the longest chain that ends with it. */
  depths: number[];
}

const keyOf = ({ x, y }: Cell) => 100 * x + y;

/** The cells before an animal; nothing where it would miss the track. */
function wayOf(map: readonly string[], runner: Runner): number[] | undefined {
  const step = headings[runner[2]];
  const way: number[] = [];
  let cell = cellsOf(runner)[runner[2] < 2 ? 0 : 1];
  for (;;) {
    cell = { x: cell.x + step.x, y: cell.y + step.y };
    const sign = map[cell.x]?.[cell.y];
    if (sign === 'o') return way;
    if (!sign) return map.join('').includes('o') ? undefined : way;
    way.push(keyOf(cell));
  }
}

/** Fills the map with pairs of cells; each comes with the headings that lead out. */
function layPlaces({ map, upright = () => 0.5, per = 1 }: HerdPlan, dice: Dice) {
  const open = new Set(cellsWith(map, '#').map(keyOf));
  const places = cellsWith(map, '#').flatMap((cell) => {
    for (const axis of dice.chance(upright(cell)) ? [0, 1] : [1, 0]) {
      const cells = cellsOf([cell.x, cell.y, axis, 0]).map(keyOf);
      if (!cells.every((key) => open.has(key))) continue;
      const exits = [axis, axis + 2].flatMap((heading) => {
        const runner: Runner = [cell.x, cell.y, heading, 0];
        const way = wayOf(map, runner);
        return way ? [{ runner, way, cells }] : [];
      });
      if (!exits.length) continue;
      for (const key of cells) open.delete(key);
      return [exits];
    }
    return [];
  });
  return dice.mix(places).slice(places.length % per);
}

/** Takes a full field apart from outside: whoever is taken gets a heading that is free by then. */
function drawHerd(plan: HerdPlan, dice: Dice): Herd | undefined {
  let places = layPlaces(plan, dice);
  const taken = new Set(places.flatMap(([{ cells }]) => cells));
  const depthAt = new Map<number, number>();
  const herd: Herd = { runners: [], depths: [] };
  while (places.length) {
    const free = dice
      .mix(places.flat().filter(({ way }) => !way.some((key) => taken.has(key))))
      .map((exit) => ({ ...exit, depth: 1 + Math.max(0, ...exit.way.map((key) => depthAt.get(key) ?? 0)) }));
    if (!free.length) return undefined;
    if (dice.chance(plan.chained)) free.sort((a, b) => b.depth - a.depth);
    const [{ runner, cells, depth }] = free;
    for (const key of cells) {
      taken.delete(key);
      depthAt.set(key, depth);
    }
    places = places.filter(([exit]) => exit.cells !== cells);
    herd.runners.push(runner);
    herd.depths.push(depth);
  }
  return herd;
}

/** Of several herds a full one with a long chain, in which few are free at the start. */
export function bestHerd(plan: HerdPlan, dice: Dice, tries: number, isFit = (_: Herd) => true): Herd {
  const worth = ({ depths }: Herd) => 2 * depths.length + Math.max(...depths) - depths.filter((d) => d === 1).length;
  const herds = Array.from({ length: tries }, () => drawHerd(plan, dice) ?? []).flat();
  const best = herds.sort((a, b) => worth(b) - worth(a)).find(isFit);
  if (!best) throw new Error('No herd fits the plan.');
  return best;
}

/** Taps blindly. In which order the animals leave, or nothing if bumps leave some blocking each other for good. */
export function leaveBlindly(
  { map }: Pick<HerdPlan, 'map'>,
  runners: readonly Runner[],
  dice: Dice,
): Runner[] | undefined {
  const left = [...runners];
  const gone: Runner[] = [];
  while (left.length) {
    const taken = new Set(left.flatMap(cellsOf).map(keyOf));
    const rooms = left.map((runner) => wayOf(map, runner)!.findIndex((key) => taken.has(key)));
    const movers = [...left.keys()].filter((i) => rooms[i] !== 0);
    if (!movers.length) return undefined;
    const i = dice.pick(movers);
    const [x, y, heading, kind] = left[i];
    if (rooms[i] < 0) gone.push(...left.splice(i, 1));
    else left[i] = [x + rooms[i] * headings[heading].x, y + rooms[i] * headings[heading].y, heading, kind];
  }
  return gone;
}

/** Lists the animals line by line, so that their order tells nothing; the solution names them by that list. */
export function listed(inOrder: readonly Runner[]): { animals: Runner[]; solution: string[] } {
  const animals = [...inOrder].sort((a, b) => a[0] - b[0] || a[1] - b[1]);
  return { animals, solution: inOrder.map((runner) => String(animals.indexOf(runner))) };
}
