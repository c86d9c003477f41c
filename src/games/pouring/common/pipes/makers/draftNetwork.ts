import type { Point } from '../../../../../engine';
import { distance } from '../../../../../engine/geometry';
import type { Dice } from '../../../../../kits/makers/Dice';
import type { Spot } from '../../../../../kits/replay/solution';
import { board, type GroupData, headRadius, mouthRadius, type PortData, spoutY } from '../boards';
import { hoseHandle } from '../flow/FlowPort';
import { PLCUtil } from '../flow/PLCUtil';
import { condition, LiquidType } from '../PLCDef';
import { pointsOf } from './Bench';
import { apart, mouthsBefore } from './solveNetwork';

/** Tanks on the roof, perhaps a row of loose pipes below them, and the receivers' own pipes. */
export interface NetworkRecipe {
  idea: string;
  sources: number;
  receivers: number;
  /** How many different liquids the receivers need. */
  kinds: number;
  /** Pipes in the middle, and how many of them convert; one may fork into two hoses. */
  relays?: number;
  converters?: number;
  relayForks?: boolean;
  /** Where the hoses hang on the lower pipes and are pulled up: below the tanks, above the receivers. */
  pulled?: 'upper' | 'lower' | 'both';
  /** One mouth feeds two receivers: alike ones, or one that has to be served by its own mouth first. */
  shared?: 'alike' | 'order';
  /** Water wells up out of a mouth, and something stronger has to push it back. */
  well?: boolean;
  /** How often the receivers' pipes change lanes. */
  turns: number;
  /** Hoses reach two or three mouths only. */
  short?: boolean;
}

const { shui, bin, du, huo, neng } = LiquidType;
const states = [shui, bin, huo, neng];
const lanes = [[], [0], [-170, 170], [-228, 0, 228], [-258, -86, 86, 258]];
const lanesBesideWell = [[], [-60], [-230, 50], [-270, -80, 110]];
const wellX = 280;

interface Pipe {
  from: PortData;
  to: PortData;
  vertices: Spot[];
}

/** Downwards through the bends, upright at each. A hose goes on with its own handle, so the pipe must end with that. */
function pipe(from: PortData, to: PortData, bends: readonly Spot[] = []): Pipe {
  const way = [from.at, ...bends, to.at];
  const vertices = way.flatMap(([x, y], i): Spot[] => {
    const port = i === 0 ? from : i === way.length - 1 ? to : undefined;
    const fall = Math.min(...[way[i - 1], way[i + 1]].flatMap((next) => (next ? Math.abs(next[1] - y) : [])));
    const handle = port?.is === 'head' ? hoseHandle : Math.round(0.62 * fall);
    return [
      [x, y],
      [x, y + (i ? handle : -handle)],
    ];
  });
  return { from, to, vertices };
}

function groupsOf(pipes: readonly Pipe[]): GroupData[] {
  let sets: Pipe[][] = [];
  for (const one of pipes) {
    const joined = sets.filter((set) => set.some((other) => meet(one, other)));
    sets = [...sets.filter((set) => !joined.includes(set)), [...joined.flat(), one]];
  }
  return sets.map((set) => {
    const ports = [...new Set(set.flatMap(({ from, to }) => [from, to]))];
    return {
      ports,
      lines: set.map(({ from, to, vertices }) => ({ ends: [ports.indexOf(from), ports.indexOf(to)], vertices })),
    };
  });
}

const meet = (a: Pipe, b: Pipe) => [a.from, a.to].some((port) => port === b.from || port === b.to);

/** Pipes cross briskly, never three in one place, and keep clear of the fittings of others. */
function isReadable(pipes: readonly Pipe[]): boolean {
  const ways = pipes.map(({ vertices }) => {
    const way: Point[] = [];
    PLCUtil.getLinePoints(12, pointsOf(vertices), way);
    return way;
  });
  const ports = pipes.flatMap(({ from, to }) => [from, to]);
  return pipes.every((one, i) => {
    const foreign = ports.filter((port) => port !== one.from && port !== one.to);
    const hits = ({ is, at: [x, y] }: PortData) =>
      ways[i].some((p) => distance(p, { x, y }) < (is === 'converter' ? 78 : 66));
    if (foreign.some(hits)) return false;
    const runs = pipes.map(() => 0);
    return ways[i].every((p) => {
      let over = 0;
      for (const [j, other] of pipes.entries()) {
        if (meet(one, other)) continue;
        const gap = Math.min(...ways[j].map((q) => distance(p, q)));
        runs[j] = gap < 36 ? runs[j] + 1 : 0;
        if (gap < 16) over++;
      }
      return over < 2 && Math.max(...runs) < 12;
    });
  });
}

/** Gives every hose a length that clearly reaches some mouths of the next row and clearly misses the others. */
function measureHoses(groups: readonly GroupData[], short: boolean | undefined, dice: Dice): boolean {
  return groups
    .flatMap(({ ports }) => ports)
    .every((head) => {
      if (head.is !== 'head') return true;
      const mouths = mouthsBefore(head, groups);
      const lengths = mouths.flatMap((mouth, i) => {
        const length = Math.ceil(apart(head, mouth)) + 12;
        const isClear = !mouths[i + 1] || apart(head, mouths[i + 1]) > length + headRadius + mouthRadius + 8;
        const isNextRow = mouths.slice(0, i + 1).every(({ at }) => Math.abs(at[1] - head.at[1]) < 260);
        return isClear && isNextRow && (i > 0 || mouths[1]?.at[1] !== mouth.at[1]) ? length : [];
      });
      head.reach = short ? lengths[0] : dice.chance(0.8) ? lengths[lengths.length - 1] : dice.pick(lengths);
      return lengths.length > 0;
    });
}

/** `state` is that of the first receivers. Answers nothing where the dice fell badly. */
export function draftNetwork(recipe: NetworkRecipe, state: LiquidType, dice: Dice): GroupData[] | undefined {
  const { sources, receivers, kinds, relays = 0, converters = 0, pulled, shared, well, turns } = recipe;
  const kindsOfState = [state, ...dice.mix(states.filter((other) => other !== state))].slice(0, kinds);
  const waiting = dice.mix(Array.from({ length: receivers }, (_, i) => kindsOfState[i] ?? state));
  const needed = dice.mix(kindsOfState.map((one) => condition[one]!));
  const made = needed.slice(0, converters);
  const given = needed.slice(converters);
  const useless = [du, ...dice.mix(states.filter((liquid) => !needed.includes(liquid)))];
  if (given.length > sources) return undefined;
  const tanks = dice.mix([...given, ...useless, du].slice(0, sources));
  const gears = [...made, ...dice.mix(useless)].slice(0, converters);

  /** The two sides of a gap that hoses bridge. */
  const sides = (isPulled: boolean) => {
    const mouth = (at: Spot): PortData => ({ is: 'mouth', at, facing: isPulled ? -90 : 90 });
    const head = (at: Spot): PortData => ({ is: 'head', at, facing: isPulled ? 90 : -90, reach: 0 });
    return isPulled ? { above: mouth, below: head } : { above: head, below: mouth };
  };
  const upper = sides(pulled === 'upper' || pulled === 'both');
  const lower = relays ? sides(pulled === 'lower' || pulled === 'both') : upper;
  const upperLanes = well ? lanesBesideWell : lanes;
  const shifted = (count: number, before: readonly number[]) => {
    const next = dice.mix(lanes[count]);
    return before.every((x, i) => Math.abs(x - (next[i] ?? x)) < 360) ? next : dice.mix(lanes[count]);
  };

  const pipes = tanks.map((liquid, i) => {
    const x = upperLanes[sources][i];
    return pipe({ is: 'source', at: [x, board.roof], liquid }, upper.above([x, relays ? 416 : 400]));
  });
  if (relays) {
    const ins = dice.mix(lanes[relays]);
    const outs = shifted(relays + (recipe.relayForks ? 1 : 0), ins);
    const inlets = ins.map((x) => upper.below([x, 232]));
    const converting = dice.mix(outs.map((_, i) => gears[i]));
    for (const [i, x] of outs.entries()) {
      const outlet = lower.above([x, -42]);
      const inlet = inlets[i % relays];
      if (converting[i] === undefined) pipes.push(pipe(inlet, outlet, [[x, 30]]));
      else {
        const gear: PortData = { is: 'converter', at: [x, 30], liquid: converting[i] };
        pipes.push(pipe(inlet, gear), pipe(gear, outlet));
      }
    }
  }

  const top = relays ? -216 : 196;
  const count = receivers - (shared === 'alike' ? 1 : 0);
  const starts = turns ? dice.mix(upperLanes[count]) : upperLanes[count];
  const inlets = starts.map((x) => lower.below([x, top]));
  const spouts = turns ? shifted(receivers, starts) : lanes[receivers];
  const bottom = spoutY(relays ? Math.max(3, receivers) : receivers);
  const ends = waiting.map((one, i): PortData => ({ is: 'end', at: [spouts[i], bottom], state: one }));
  const feeds = ends.map((end, i) => [inlets[i % count], end]);
  if (shared === 'alike' && waiting[0] !== waiting[count]) return undefined;
  if (shared === 'order') {
    if (waiting[0] === waiting[1]) return undefined;
    feeds.push([inlets[0], ends[1]]);
  }
  if (feeds.length > 4 && turns > 1) return undefined;
  // Under a middle row there is little height, and flat pipes are hard to tell apart.
  if (relays && feeds.some(([inlet, end]) => Math.abs(inlet.at[0] - end.at[0]) > 345)) return undefined;
  const first = well ? top - 150 : top;
  const rows = Array.from({ length: Math.max(0, turns - 1) }, () => dice.mix(lanes[Math.max(2, feeds.length)]));
  for (const [i, [inlet, end]] of feeds.entries()) {
    const bends = rows.map((row, r): Spot => [row[i], Math.round(first + ((bottom - first) * (r + 1)) / turns)]);
    pipes.push(pipe(inlet, end, bends));
  }
  if (well) {
    const [inlet, end] = feeds.reduce((a, b) => (a[0].at[0] > b[0].at[0] ? a : b));
    if (end.is === 'end' && end.state === shui) return undefined;
    const [x, y] = inlet.at;
    const vertices: Spot[] = [
      [wellX, board.roof],
      [wellX, 400],
      [wellX, y],
      [wellX, y + 150],
      [x, y],
      [x, y - 150],
    ];
    pipes.push({ from: { is: 'source', at: [wellX, board.roof], liquid: shui }, to: inlet, vertices });
  }
  // Nothing to follow with the eyes.
  if (pipes.every(({ vertices }) => vertices.every(([x]) => x === vertices[0][0]))) return undefined;
  const groups = groupsOf(pipes);
  return groups.length <= 11 && measureHoses(groups, recipe.short, dice) && isReadable(pipes) ? groups : undefined;
}
