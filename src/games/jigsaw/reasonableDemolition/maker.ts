import { seeded, seedOf } from '../../../engine';
import type { Direction } from '../../../kits/grids/cells';
import { Dice } from '../../../kits/makers/Dice';
import { climb, swipeWord, ways } from './things';

/** The site, the storeys of all houses and of the tallest, and the steps that may be spared. */
const plans: readonly (readonly [idea: string, site: string, total: number, tallest: number, slack: number])[] = [
  ['one way over all', '000 000 000', 4, 1, 3],
  ['two storeys, two visits', '000 000 000', 7, 2, 2],
  ['climb by a lower house', '000 000 000', 9, 3, 1],
  ['grind at the edge', '00. 000 .00', 11, 3, 1],
  ['the whole quarter', '0000 0000 0000 0000', 26, 5, 0],
];
/** Between the last two of these come streets that are drawn by hand: each asks for a thought of its own. The car is C. */
const streets: readonly (readonly [idea: string, site: string])[] = [
  ['a staircase', '1234 C...'],
  ['every way leads over the crossing', '433 .2. .C.'],
  ['low in the middle, high at both ends', '32223 ..C..'],
  ['too high to begin with', '333 333 2C1'],
  ['a winding staircase', '456 32C'],
];

const directions = Object.keys(ways) as Direction[];

interface State {
  /** −1 is no cell. */
  storeys: number[];
  at: number;
}

/** The car always stands as high as its cell's house. Nothing comes of a bump. */
function after({ storeys, at }: State, way: Direction, columns: number): State | undefined {
  const column = (at % columns) + ways[way][1];
  const next = at + ways[way][0] * columns + ways[way][1];
  const to = column >= 0 && column < columns && storeys[next] >= 0 ? next : at;
  if (storeys[to] > storeys[at] + climb) return undefined;
  return { at: to, storeys: storeys.map((count, i) => (i === to && count ? count - 1 : count)) };
}
const houses = ({ storeys }: State) => storeys.filter((count) => count > 0).length;
const left = ({ storeys }: State) => storeys.reduce((sum, count) => sum + Math.max(0, count), 0);

/** A drive over the empty site leaves a storey wherever it comes. No step of it is wasted, so none is shorter. */
function draft(dice: Dice, site: string[], total: number, tallest: number) {
  const columns = site[0].length;
  const bare = [...site.join('')].map((mark) => (mark === '.' ? -1 : 0));
  const start: State = { storeys: [...bare], at: dice.between(2 * columns, bare.length - 1, 1) };
  const way: Direction[] = [];
  let at = start.at;
  let grinds = total < 10;
  for (let tries = 0; way.length < total && tries < 4 * total; tries++) {
    const direction = dice.pick(directions);
    const to = after({ storeys: bare, at }, direction, columns)!.at;
    // A tower would hide the number of the house behind it.
    const most = bare[to - columns] === 0 ? Math.min(3, tallest) : tallest;
    if (to === start.at || start.storeys[to] >= most || (to === at && (total < 10 || dice.chance(0.8)))) continue;
    start.storeys[to]++;
    way.push(direction);
    grinds ||= to === at;
    at = to;
  }
  if (!grinds || bare[start.at] || way.length < total || !start.storeys.includes(tallest)) return undefined;
  const end = way.reduce<State | undefined>((state, direction) => state && after(state, direction, columns), start);
  return end && { start, way };
}

/** Of 200 drivers who knock down whatever is next, how many get through. */
function luckyDrivers(dice: Dice, start: State, columns: number, steps: number): number {
  const drive = () => {
    let state = start;
    for (let step = 0; step < steps; step++) {
      const options = directions.flatMap((way) => after(state, way, columns) ?? []);
      const useful = options.filter((next) => left(next) < left(state));
      state = dice.pick(useful.length ? useful : [...options, state]);
    }
    return !left(state);
  };
  return Array.from({ length: 200 }, drive).filter(Boolean).length;
}

/** A way that takes a storey with every step. */
function wayThrough(state: State, columns: number, dead = new Set<string>()): Direction[] | undefined {
  if (!left(state)) return [];
  const key = `${state.at} ${state.storeys}`;
  if (dead.has(key)) return undefined;
  for (const way of directions) {
    const next = after(state, way, columns);
    const rest = next && left(next) < left(state) && wayThrough(next, columns, dead);
    if (rest) return [way, ...rest];
  }
  dead.add(key);
  return undefined;
}

function levelOf(idea: string, { storeys, at }: State, columns: number, way: Direction[], slack: number) {
  return {
    idea,
    rows: storeys
      .join('')
      .replaceAll('-1', '.')
      .match(new RegExp(`.{${columns}}`, 'g')),
    start: [Math.floor(at / columns), at % columns],
    // A bump costs one, and must not spoil the level.
    steps: way.length + Math.max(1, slack),
    way,
    solution: way.map(swipeWord),
  };
}

function streetLevel([idea, site]: (typeof streets)[number], i: number) {
  const columns = site.indexOf(' ');
  const marks = [...site.replaceAll(' ', '')];
  const start = { storeys: marks.map((mark) => (mark === '.' ? -1 : Number(mark) || 0)), at: marks.indexOf('C') };
  const way = wayThrough(start, columns);
  if (!way) throw new Error(`Nobody clears "${idea}".`);
  const dice = new Dice(seeded(seedOf('reasonableDemolition street', i)));
  if (luckyDrivers(dice, start, columns, way.length + 1) > 30) throw new Error(`Anybody clears "${idea}".`);
  return levelOf(idea, start, columns, way, 1);
}

export function make() {
  const quarters = plans.map(([idea, site, total, tallest, slack], i) => {
    // The last one is the tenth level.
    const place = i < plans.length - 1 ? i : i + streets.length;
    const dice = new Dice(seeded(seedOf('reasonableDemolition', place)));
    const columns = site.indexOf(' ');
    const drafts = Array.from({ length: 8000 }, () => draft(dice, site.split(' '), total, tallest) ?? [])
      .flat()
      .sort((a, b) => houses(b.start) - houses(a.start))
      .slice(0, 40)
      .map((one) => ({ ...one, luck: luckyDrivers(dice, one.start, columns, total + slack) }));
    // Each level shall let fewer of them through than the one before.
    const miss = (luck: number) => Math.abs(luck - 120 * 0.55 ** place);
    const [{ start, way }] = drafts.sort((a, b) => miss(a.luck) - miss(b.luck));
    return { ...levelOf(idea, start, columns, way, slack), guide: !i || undefined };
  });
  const levels = [...quarters.slice(0, -1), ...streets.map(streetLevel), ...quarters.slice(-1)];
  return Object.fromEntries(levels.map((level, i) => [209701 + i, level]));
}
