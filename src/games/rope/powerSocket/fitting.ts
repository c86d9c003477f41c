import type { Spot } from '../../../engine/geometry';
import type { Dice } from '../../../kits/makers/Dice';
import type { Block } from '../common/plugs/pieces';
import { type PlugShape, plugBox, pointsOf, wouldCover } from '../common/plugs/sizes';
import type { PowerLevel } from './things';

/** A plug, by its place among strips and then appliances, in a socket point. */
export interface Placed {
  plug: number;
  shape: PlugShape;
  at: Spot;
}

/** What there is to plug, as the board is before or after its trick. */
export interface Task {
  live: Spot[];
  strips: { plug: number; shape: PlugShape; points: Spot[] }[];
  items: { plug: number; shape: PlugShape }[];
}

const spotsOf = ({ at: [x, y], columns, rows }: Block): Spot[] =>
  pointsOf(columns, rows).map(([px, py]) => [x + px, y + py]);

const areaOf = (shape: PlugShape) => plugBox(shape)[0] * plugBox(shape)[1];

export const taskOf = ({ wall, strips, items, pig }: PowerLevel, tricked: boolean): Task => ({
  live: [...spotsOf(wall), ...(pig && tricked ? [pig] : [])],
  strips: strips.flatMap((strip, plug) =>
    strip.turned && !tricked ? [] : { plug, shape: strip.plug.shape, points: spotsOf(strip) },
  ),
  items: items
    .flatMap(({ shape, leaves }, i) => (leaves && tricked ? [] : { plug: strips.length + i, shape }))
    .sort((a, b) => areaOf(b.shape) - areaOf(a.shape)),
});

function boxOf(shape: PlugShape, [x, y]: Spot) {
  const [width, height] = plugBox(shape);
  return { x, y, width, height };
}

function freeFor(shape: PlugShape, points: Spot[], placed: Placed[]): Spot[] {
  return points.filter((at) => {
    const box = boxOf(shape, at);
    return !placed.some((other) => wouldCover(box, box, boxOf(other.shape, other.at)));
  });
}

/** Whether each plug goes in also for a finger that is `by` units off its point. */
export const hasRoom = (placed: Placed[], by = 10): boolean =>
  placed.every(({ shape, at: [x, y] }, i) => {
    const misses = [-by, by].flatMap((dx) => [-by, by].map((dy): Spot => [x + dx, y + dy]));
    return freeFor(shape, misses, placed.slice(0, i)).length === misses.length;
  });

/** Where each plug goes so that all appliances run. A strip may stay unused. */
export function solve({ live, strips, items }: Task, placed: Placed[] = []): Placed[] | undefined {
  const fill = (i: number, done: Placed[]): Placed[] | undefined => {
    if (i === items.length) return done;
    if (freeFor('small', live, done).length < items.length - i) return undefined;
    for (const at of freeFor(items[i].shape, live, done)) {
      const found = fill(i + 1, [...done, { ...items[i], at }]);
      if (found) return found;
    }
    return undefined;
  };
  const found = fill(0, placed);
  if (found) return found;
  for (const strip of strips)
    for (const at of freeFor(strip.shape, live, placed)) {
      const rest = { live: [...live, ...strip.points], strips: strips.filter((one) => one !== strip), items };
      const further = solve(rest, [...placed, { plug: strip.plug, shape: strip.shape, at }]);
      if (further) return further;
    }
  return undefined;
}

/** How often somebody wins who powers the strips first, and puts every plug just anywhere that it fits. */
export function luckOf(task: Task, dice: Dice, runs = 80): number {
  const wins = () => {
    const live = [...task.live];
    const placed: Placed[] = [];
    const put = (one: Omit<Placed, 'at'>) => {
      const at = dice.pick(freeFor(one.shape, live, placed));
      return at !== undefined && placed.push({ ...one, at }) > 0;
    };
    for (const strip of dice.mix(task.strips)) if (put(strip)) live.push(...strip.points);
    return dice.mix(task.items).every(put);
  };
  return Array.from({ length: runs }, wins).filter(Boolean).length / runs;
}
