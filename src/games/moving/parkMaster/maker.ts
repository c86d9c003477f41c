/*
 * Makes the six levels and their solutions by random search. A walk of random moves gives a start
 * and a goal, and it is kept only if both towns of a pair need exactly that many moves. The one
 * result is then written out for both towns with their own positions and waiting times. The seed
 * is fixed, so the same code gives the same levels again.
 */
import { seeded } from '../../../engine';
import { Dice } from '../../../kits/makers/Dice';
import type { Solution } from '../../../kits/replay/solution';
import { linksFrom, type ParkMasterLevel } from './level';
import { carSpeed, settling, TypeEnum } from './PMType';

type Town = Pick<ParkMasterLevel, 'ground' | 'places' | 'lanes' | 'warden'> & { idea: string };

const ring = ['0-1', '1-2', '2-3', '3-4', '4-5', '5-0'];
/**
 * Place 5 is the hub here, joined to 0, 2 and 3, and the outer places 0 to 4 form a ring.
 */
const wheel = ['0-1', '1-2', '2-3', '3-4', '4-0', '5-0', '5-2', '5-3'];

/** Three pairs: the later town of a pair looks different and has more lanes, yet the same moves are its shortest. */
const pairs: { moves: number; towns: [Town, Town] }[] = [
  {
    moves: 6,
    towns: [
      {
        idea: 'once round the ring',
        ground: 'meadow',
        lanes: [...ring, '5-1'],
        warden: [0, -170],
        places: [
          [0, 370],
          [240, 170],
          [240, -200],
          [0, -400],
          [-240, -200],
          [-240, 170],
        ],
      },
      {
        idea: 'a twisted ring with a bridge',
        ground: 'snow',
        lanes: ['2>5', ...ring],
        warden: [0, -290],
        places: [
          [-200, 370],
          [200, 370],
          [-245, -50],
          [-170, -390],
          [170, -390],
          [245, -50],
        ],
      },
    ],
  },
  {
    moves: 9,
    towns: [
      {
        idea: 'two rings',
        ground: 'autumn',
        lanes: [...ring, '2-5'],
        warden: [0, 80],
        places: [
          [-220, 360],
          [220, 360],
          [220, -10],
          [220, -380],
          [-220, -380],
          [-220, -10],
        ],
      },
      {
        idea: 'one-way streets',
        ground: 'dusk',
        lanes: ['1>3', '4>0', ...ring, '2-5'],
        warden: [122, -90],
        places: [
          [-245, -390],
          [-245, 370],
          [0, 140],
          [245, 370],
          [245, -390],
          [0, -160],
        ],
      },
    ],
  },
  {
    moves: 12,
    towns: [
      {
        idea: 'a place in the middle',
        ground: 'beach',
        lanes: wheel,
        warden: [-280, 310],
        places: [
          [0, 370],
          [245, 150],
          [200, -390],
          [-200, -390],
          [-245, 150],
          [0, -50],
        ],
      },
      {
        idea: 'three rings and a one-way bridge',
        ground: 'meadow',
        lanes: [...wheel, '1>4'],
        warden: [280, -470],
        places: [
          [0, -400],
          [-245, -160],
          [-215, 370],
          [215, 370],
          [245, -160],
          [0, 80],
        ],
      },
    ],
  },
];

/** The colours of the cars in the order of their first moves. */
const firstColours = [TypeEnum.Zi, TypeEnum.Huang, TypeEnum.Hong, TypeEnum.Lan, TypeEnum.Lv];

/** The places whose cars may drive to the empty one. */
const movers = (lanes: readonly string[], cars: readonly number[]) =>
  [...cars.keys()].filter((place) => linksFrom(lanes, place).some(([to]) => cars[to] === 0));
/**
 * The chosen place becomes 0 and the one 0 takes its car: [0, 3, 2] with place 1 gives [3, 0, 2].
 * This relies on exactly one empty place.
 */
const moved = (cars: readonly number[], place: number) => cars.map((car, i) => (i === place ? 0 : car || cars[place]));

/**
 * A breadth-first search over all positions that can be reached from the start. The result is
 * undefined if the goal is not among them.
 */
function fewestMoves(lanes: readonly string[], start: readonly number[], goal: readonly number[]): number | undefined {
  const seen = new Map([[`${start}`, { cars: start, moves: 0 }]]);
  // A Map also visits entries added during the loop, so it serves as the queue too. Positions come
  // up in order of their moves, and the first count stored for one is the lowest.
  for (const { cars, moves } of seen.values())
    for (const next of movers(lanes, cars).map((place) => moved(cars, place)))
      if (!seen.has(`${next}`)) seen.set(`${next}`, { cars: next, moves: moves + 1 });
  return seen.get(`${goal}`)?.moves;
}

/** Random moves from a random start; where the cars then stand is their goal. */
function walk(lanes: readonly string[], count: number, dice: Dice) {
  // The numbers 1 to 5 are the cars and 0 is the empty place.
  const start = dice.mix([0, 1, 2, 3, 4, 5]);
  const taps: number[] = [];
  const order: number[] = [];
  let wanted = start;
  while (taps.length < count) {
    // The car that moved last may not move again at once, which would waste a move. On the first
    // turn there is no last car, so nothing is left out.
    const place = dice.pick(movers(lanes, wanted).filter((one) => wanted[one] !== order.at(-1)));
    taps.push(place);
    order.push(wanted[place]);
    wanted = moved(wanted, place);
  }
  return { cars: start, wanted, taps, order };
}

export function make(): Record<string, ParkMasterLevel & { solution: Solution }> {
  const levels: ReturnType<typeof make> = {};
  const dice = new Dice(seeded(87));
  for (const [i, { moves, towns }] of pairs.entries())
    for (let tries = 0; !levels[72001 + i]; tries++) {
      // Ends a search that finds nothing instead of letting it run on forever.
      if (tries > 400_000) throw new Error(`Level ${i + 1}: no order was found.`);
      // Only lanes written the same in both towns are used, so the same taps work in either.
      const { cars, wanted, taps, order } = walk(
        towns[0].lanes.filter((lane) => towns[1].lanes.includes(lane)),
        moves,
        dice,
      );
      // The first level must move the cars in the fixed order and end with the first car once
      // more, six moves in all.
      if (i === 0 && `${order}` !== `${[...firstColours, firstColours[0]]}`) continue;
      // No car may start on the place it wants; the empty place is skipped.
      if (cars.some((car, place) => car && car === wanted[place])) continue;
      // The lanes that only one town has could open a shorter way, so each town is searched with
      // its full list.
      if (towns.some(({ lanes }) => fewestMoves(lanes, cars, wanted) !== moves)) continue;
      for (const [later, town] of towns.entries()) {
        const solution = taps.flatMap((place, n): Solution => {
          // A car drives to the place that the car before it left, and the first one to the place
          // that is empty at the start.
          const [[x, y], [toX, toY]] = [town.places[place], town.places[taps[n - 1] ?? cars.indexOf(0)]];
          return [
            { tap: [x, y] },
            { wait: Math.round(10 * (Math.hypot(toX - x, toY - y) / carSpeed + settling)) / 10 },
          ];
        });
        // Only the very first level gets a pointing hand, at the place of its first move.
        const guide = i + later === 0 ? { guide: taps[0] } : {};
        // The first towns fill 72001 to 72003 and the later ones 72004 to 72006, so each pair lies
        // three levels apart.
        levels[72001 + i + 3 * later] = {
          ...town,
          cars,
          wanted,
          order,
          ...guide,
          solution: [{ wait: 0.5 }, ...solution],
        };
      }
    }
  return levels;
}
