import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { seeded, seedOf } from '../../../engine';
import { Dice } from '../../../kits/makers/Dice';
import { tryLevel } from '../../../kits/makers/trial';
import type { Solution } from '../../../kits/replay/solution';
import { parkingLevel, tapOnCar } from './level';
import { type Car, type CarColour, cellsOf, isBarred, type ParkingLevel, town } from './town';

const seed = 157;

/**
 * How many cars of each colour drive one after the other, and the most bends of a road. Cars of one colour may go in
 * any order; each of them waits for one of the colour before, and lets one of the next colour wait. The cars of a
 * `round`, the place of one size, stand on each other's roads and have a colour each: only together they get away.
 */
const plans: [idea: string, sizes: number[], bends: number, round?: number][] = [
  ['a car stands on another road', [1, 1], 1],
  ['a place lies on another road', [1, 1, 1], 2],
  ['cars and places are in the way', [1, 1, 1, 1], 2],
  ['two of one colour', [1, 2, 1], 2],
  ['two change places', [2, 1, 1], 3, 0],
  ['one lets two go', [1, 2, 2], 2],
  ['three go round', [3, 1], 3, 0],
  ['two after two', [2, 2, 1], 3],
  ['one makes room for two who change places', [1, 2, 2], 3, 1],
  ['one, two, one, two', [1, 2, 1, 2], 3],
  ['four in the middle', [1, 2, 2, 1], 3],
  ['two of every colour', [2, 2, 2], 3],
  ['two, two, one, one', [2, 2, 1, 1], 3],
  ['two, one, one, two', [2, 1, 1, 2], 3],
  ['one, one, two, two', [1, 1, 2, 2], 3],
];

/** Colours that are easily told apart. */
const sets: CarColour[][] = [
  ['berry', 'sky', 'sun', 'leaf'],
  ['orange', 'teal', 'grape', 'pink'],
  ['sun', 'grape', 'berry', 'teal'],
  ['pink', 'leaf', 'sky', 'orange'],
];

interface Road {
  road: Car['road'];
  cells: number[];
  /** Its pieces from cell to cell. */
  edges: number[];
}

const standsOn = (a: Road, b: Road) => b.cells.includes(a.cells[0]);
const parksOn = (a: Road, b: Road) => b.cells.includes(a.cells.at(-1)!);

const rules = {
  overlap(a: Road, b: Road) {
    const corners = b.road.map(String);
    return a.edges.some((edge) => b.edges.includes(edge)) || a.road.some((corner) => corners.includes(String(corner)));
  },
  /** Whether a car has to leave before another one. */
  blocks: (other: Road, car: Road) => standsOn(other, car) || parksOn(car, other),
};

function draft(bends: number, dice: Dice): Road | undefined {
  const road: [number, number][] = [[dice.between(0, town.lines - 1, 1), dice.between(0, town.columns - 1, 1)]];
  const first = dice.between(0, 1, 1);
  for (let leg = 0; leg <= bends; leg++) {
    const axis = (first + leg) % 2;
    const next: [number, number] = [...road[leg]];
    next[axis] = dice.between(0, (axis ? town.columns : town.lines) - 1, 1);
    if (next[axis] === road[leg][axis]) return undefined;
    road.push(next);
  }
  const cells = cellsOf({ road });
  if (new Set(cells).size < cells.length || cells.length < 4 + bends) return undefined;
  const edges = cells.slice(1).map((cell, i) => 100 * Math.min(cell, cells[i]) + Math.max(cell, cells[i]));
  return { road, cells, edges };
}

/** Cells between a car that drives and one that is yet to follow it: time for the second tap. */
const headStart = 4;

/** Roads that each lead over the start of the next one, and the last over that of the first. */
function roundOf(size: number, bends: number, dice: Dice, fits: (road: Road) => boolean): Road[] | undefined {
  const round: Road[] = [];
  const leadsTo = (road: Road, next: Road) => road.cells.indexOf(next.cells[0]) >= headStart;
  for (let tries = 0; tries < 3000 && round.length < size; tries++) {
    const road = draft(dice.between(1, bends, 1), dice);
    if (!road || !fits(road)) continue;
    const before = round.at(-1);
    const isFree = round.every(
      (other) =>
        !rules.overlap(other, road) &&
        !parksOn(other, road) &&
        !parksOn(road, other) &&
        (other === before || !standsOn(road, other)),
    );
    if (!isFree || (before && !leadsTo(before, road)) || (round.length === size - 1 && !leadsTo(road, round[0])))
      continue;
    round.push(road);
  }
  return round.length === size ? round : undefined;
}

/** Roads in the order of driving, colour by colour. */
function chain(sizes: readonly number[], bends: number, dice: Dice, round?: number): Road[][] | undefined {
  const groups: Road[][] = [];
  for (const [at, size] of sizes.entries()) {
    const placed = groups.flat();
    const before = groups.at(-1);
    const group: Road[] = [];
    const fits = (road: Road) => {
      if (placed.some((other) => rules.overlap(other, road) || rules.blocks(road, other))) return false;
      // Lines of one colour that cross could not be told apart.
      if (group.some((other) => rules.overlap(other, road) || other.cells.some((cell) => road.cells.includes(cell))))
        return false;
      if (!before) return true;
      const isLast = group.length === size - 1;
      const all = [...group, road];
      return (
        before.some((other) => rules.blocks(other, road)) &&
        (!isLast || at - 1 === round || before.every((other) => all.some((one) => rules.blocks(other, one))))
      );
    };
    if (at === round) {
      const isApart = (road: Road) => !placed.some((other) => rules.overlap(other, road) || rules.blocks(road, other));
      const cars = roundOf(size, bends, dice, isApart);
      if (!cars || (before && !cars.some((road) => before.some((other) => rules.blocks(other, road)))))
        return undefined;
      groups.push(cars);
      continue;
    }
    for (let tries = 0; tries < 4000 && group.length < size; tries++) {
      const road = draft(dice.between(1, bends, 1), dice);
      if (road && fits(road)) group.push(road);
    }
    if (group.length < size) return undefined;
    groups.push(group);
  }
  return groups;
}

/** Roads that fill the town, from its top to its bottom, and cross often. */
function worth(roads: readonly Road[]): number {
  const all = roads.flatMap(({ cells }) => cells);
  const lines = new Set(all.map((cell) => Math.floor(cell / town.columns))).size;
  const columns = new Set(all.map((cell) => cell % town.columns)).size;
  const paved = new Set(all).size;
  return 5 * (lines + columns) + (all.length - paved) - 2 * Math.max(0, paved - 27);
}

/** "sky leaf" taps both, with a `gap` of so many seconds from touch to touch. */
const play = (cars: readonly Car[], solution: Solution, seconds: number, gap = 0) =>
  tryLevel({
    kind: GameTypeDef.ParkingCar,
    folder: 'parkingCar',
    level: () => parkingLevel({ cars, solution: [] }, 2),
    words: (colours) => colours.split(' ').map((colour, i) => ({ ...tapOnCar(colour), at: i * gap })),
    solution,
    seconds,
  }).win;

/** Of 60 players who tap the cars in any order, from hastily to patiently, how many get through. */
function blindWins(cars: readonly Car[], dice: Dice): number {
  const wins = (_: unknown, i: number) =>
    play(
      cars,
      dice.mix(cars).flatMap(({ colour }) => [colour, { wait: [0.3, 1.5, 4][i % 3] * (0.1 + dice.random()) }]),
      5,
    );
  return Array.from({ length: 60 }, wins).filter(Boolean).length;
}

/** Whether those who go together do so after any pause that a player's second tap may take. */
const isSteadyRound = (cars: readonly Car[]) =>
  [0.15, 0.3, 0.45, 0.6, 0.75].every((pause) =>
    play(
      cars,
      cars.flatMap((car, i) => [car.colour, { wait: isBarred(car, cars.slice(i + 1)) ? pause : 5 }]),
      1,
    ),
  );

/** Whether those who go together may also be tapped as fast as fingers go. */
export function isHastyRound(cars: readonly Car[]): boolean {
  const isLast = (car: Car, i: number) => !isBarred(car, cars.slice(i + 1));
  const taps = cars.map((car, i) => car.colour + (isLast(car, i) ? '|' : ' ')).join('');
  const solution = taps.split('|').flatMap((together) => (together ? [together, { wait: 5 }] : []));
  return [0.1, 0.15, 0.2, 0.3, 0.4, 0.5].every((gap) => play(cars, solution, 1, gap));
}

/** Anybody in a round may begin, but not all of them so that haste does no harm. */
function inHastyOrder(cars: readonly Car[], sizes: readonly number[], round: number): readonly Car[] {
  const from = sizes.slice(0, round).reduce((sum, size) => sum + size, 0);
  const ring = cars.slice(from, from + sizes[round]);
  const turned = ring.map((_, i) => cars.toSpliced(from, ring.length, ...ring.slice(i), ...ring.slice(0, i)));
  const order = turned.find(isHastyRound);
  if (!order) throw new Error(`No order of ${ring.map(({ colour }) => colour)} bears haste.`);
  return order;
}

const coloured = (groups: readonly Road[][], colours: readonly CarColour[]): Car[] =>
  groups.flatMap((roads, k) => roads.map(({ road }) => ({ colour: colours[k], road })));

export function make(): Record<string, ParkingLevel> {
  const levels = plans.map(([idea, sizes, bends, round], i): ParkingLevel => {
    const dice = new Dice(seeded(seedOf(seed, 'board', i + 1)));
    const found: Road[][][] = [];
    const most = round === undefined ? 60 : 8;
    for (let tries = 0; tries < 1500 && found.length < most; tries++) {
      const groups = chain(sizes, bends, dice, round)?.flatMap((roads, k) =>
        k === round ? roads.map((road) => [road]) : [roads],
      );
      if (groups && (round === undefined || isSteadyRound(coloured(groups, sets[0])))) found.push(groups);
    }
    if (!found.length) throw new Error(`Level ${i + 1}: no roads were found.`);
    const colours = i ? dice.mix(sets[i % sets.length]) : sets[0];
    const [{ cars: drawn }] = found
      .sort((a, b) => worth(b.flat()) - worth(a.flat()))
      .slice(0, i ? 25 : 1)
      .map((groups) => coloured(groups, colours))
      .map((drafted) => ({ cars: drafted, luck: blindWins(drafted, dice) }))
      .sort((a, b) => a.luck - b.luck);
    const cars = round === undefined ? drawn : inHastyOrder(drawn, sizes, round);
    return { idea, cars, solution: cars.map(({ colour }) => colour) };
  });
  return Object.fromEntries(levels.map((level, i) => [99001 + i, level]));
}
