/*
 * Makes the harbours of all stages together with their solutions. For each plan it deals random
 * ships, packs them into boards that can be cleared, takes the board with the longest chain of
 * waiting and exchanges ships until no first tap can jam it. The order of leaving then becomes
 * both the order of the ships and the solution, which is played on the real stage before it is
 * accepted. A step that fails throws, so no unsolved harbour is returned.
 */
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { type Point, seeded, seedOf } from '../../../engine';
import { Dice } from '../../../kits/makers/Dice';
import { type Leaving, leavingRounds, longestChainOf, packBackwards } from '../../../kits/makers/leaveFirst';
import { tryLevel } from '../../../kits/makers/trial';
import type { Solution } from '../../../kits/replay/solution';
import { courseOf, crossingBefore, type Harbour, pitch, type Ship, shipSpeed } from './harbour';
import { channelRoot, channelStage, channelWords } from './level';

const seed = 146;

/**
 * Repeats are weights: an entry listed twice is drawn twice as often.
 */
const simple = ['', 'L', 'R', 'L', 'R'];
const back = [...simple, 'LL', 'RR'];
const aside = [...simple, 'LR', 'RL'];
const double = ['LL', 'RR', 'LR', 'RL'];

/**
 * The count must stay below the number of berths, which are the stretches between neighbouring
 * crossings: 17 on 3 by 4, 31 on 4 by 5 and 38 on 4 by 6.
 */
const plans: [idea: string, columns: number, rows: number, count: number, turns: string[]][] = [
  ['who is free sails first', 3, 4, 7, simple],
  ['a turn at the next crossing', 4, 5, 14, simple],
  ['ships that turn back', 3, 4, 9, [...back, 'LL', 'RR']],
  ['ships that turn back', 4, 5, 19, back],
  ['ships that change channels', 3, 4, 11, [...aside, 'LR', 'RL']],
  ['ships that change channels', 4, 5, 23, aside],
  ['all kinds of turns', 3, 4, 13, [...simple, ...double]],
  ['all kinds of turns', 4, 5, 26, [...simple, ...double]],
  ['two turns for nearly all', 3, 4, 15, ['L', 'R', ...double, ...double]],
  ['a full harbour', 4, 6, 33, [...simple, ...double, ...double]],
];

type Bound = Ship & { course: Ship[] };
const isAt = (a: Point, b: Point) => a.x === b.x && a.y === b.y;

const rules: Leaving<Bound> = {
  overlap: isAt,
  blocks: (other, ship) => ship.course.some((berth) => isAt(berth, other)),
};

/**
 * Whether a tap on a blocked ship jams the harbour for good: it ends bow to bow, or on a crossing that is needed by
 * one of those for whom it waits.
 */
function jams(ship: Bound, ships: readonly Bound[]): boolean {
  const stop = ship.course.find((berth) => ships.some((other) => isAt(other, berth)));
  if (!stop) return false;
  // A berth lies in a channel of one direction, so two headings that differ there are opposite
  // ones, and neither ship can give way.
  if (ships.some((other) => isAt(other, stop) && other.heading !== stop.heading)) return true;
  const awaited = new Set([ship]);
  // A set also yields what is added while it is being walked, so this gathers those who block the
  // blockers as well. Members are not added twice, which ends the walk even when ships wait in a
  // circle.
  for (const one of awaited) for (const other of ships) if (rules.blocks(other, one)) awaited.add(other);
  awaited.delete(ship);
  const crossing = crossingBefore(stop);
  return [...awaited].some(({ course }) => course.some((berth) => isAt(crossingBefore(berth), crossing)));
}

/** Exchanges ships until no first tap jams the harbour, and goes on while the chain of waiting gets no shorter. */
function withoutTraps(board: Bound[], draft: () => Bound, dice: Dice): Bound[] {
  const traps = (ships: Bound[]) => ships.filter((ship) => jams(ship, ships)).length;
  const worth = (ships: Bound[]) => {
    const rounds = leavingRounds(rules, ships);
    if (rounds.flat().length < ships.length) return Number.NEGATIVE_INFINITY;
    const kinds = new Set(ships.map(({ turns }) => turns)).size;
    const depth = Math.min(rounds.length, 1 + Math.ceil(ships.length / 2.5));
    // Each kind of turn counts 2, each round 1 up to the cap, each ship free at the start takes 1
    // off and each trap 5. With 3 kinds, 4 rounds, 3 free ships and no trap that is 6 + 4 - 3 = 7.
    return 2 * kinds + depth - Math.max(2, rounds[0].length) - 5 * traps(ships);
  };
  let [best, most] = [board, worth(board)];
  for (let tries = 0; tries < 3000 || (traps(best) && tries < 40_000); tries++) {
    const ship = draft();
    // A draft on a taken berth must replace the ship there, or two would share it; the number of
    // ships stays the same either way.
    const gone = best.find((other) => isAt(other, ship)) ?? dice.pick(best);
    const next = best.map((other) => (other === gone ? ship : other));
    const value = worth(next);
    // Equal boards are accepted too, so the search can drift on when nothing better is next to it.
    if (value >= most) [best, most] = [next, value];
  }
  if (traps(best)) throw new Error('A first tap can spoil this harbour.');
  return best;
}

function harbourOf([idea, columns, rows, count, turns]: (typeof plans)[number], number: number) {
  const dice = new Dice(seeded(seedOf(seed, 'stage', number)));
  const draft = (): Bound => {
    const [x, y] = [dice.between(0, 2 * columns - 2, 1), dice.between(0, 2 * rows - 2, 1)];
    if ((x + y) % 2 === 0) return draft();
    // An odd x lies between two crossings of a row, so the heading is 1 or 3; an even x lies in a
    // column and gets 0 or 2.
    const ship = { x, y, heading: (x % 2) + dice.pick([0, 2]), turns: dice.pick(turns) };
    const course = courseOf({ columns, rows }, ship);
    // Turns left over on the last berth would never be sailed, and the arrow would promise them,
    // so such a ship is dealt again.
    return course.at(-1)!.turns ? draft() : { ...ship, course };
  };
  const boards = Array.from({ length: 60 }, () => packBackwards(rules, draft, count, 4)).filter(
    ({ length }) => length === count,
  );
  if (!boards.length) throw new Error(`Stage ${number}: no harbour was found.`);
  const order = leavingRounds(rules, withoutTraps(longestChainOf(rules, boards), draft, dice)).flat();
  const harbour: Harbour = { idea, columns, rows, ships: order.map(({ course, ...ship }) => ship) };
  // Each tap waits until its ship has sailed its whole course, rounded up to a tenth: 2.34 seconds
  // become 2.4.
  const solution: Solution = order.flatMap(({ course }, i) => [
    `${i}`,
    { wait: Math.ceil((10 * course.length * pitch) / shipSpeed) / 10 },
  ]);
  const trial = { kind: GameTypeDef.CommandChannel, folder: 'commandChannel', root: channelRoot, words: channelWords };
  if (!tryLevel({ ...trial, level: () => channelStage(harbour, number), solution, seconds: 4 }).win)
    throw new Error(`Stage ${number}: its order does not clear it.`);
  return { ...harbour, solution };
}

export const make = () => Object.fromEntries(plans.map((plan, i) => [i + 1, harbourOf(plan, i + 1)]));
