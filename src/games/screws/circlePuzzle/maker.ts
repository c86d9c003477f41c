import { seeded } from '../../../engine';
import { Dice } from '../../../kits/makers/Dice';
import { type CircleLevel, layOut, turn } from './model';

interface Twist {
  /** So many petals are astray at first. */
  astray?: number;
  /** No petal has the colour of this circle: it only hands on those of others. */
  carrier?: number;
  /** So many places have no petal. */
  gaps?: number;
}

/** Rows of the grid from the top, a digit for each circle's colour; `turns` scramble it, and up to seven are all needed. */
const boards: [idea: string, rows: string, tilt: number, turns: number, twist?: Twist][] = [
  ['turn a circle', '0 1', 0, 1],
  ['hand a petal over', '2 4', -30, 3],
  ['pass it along', '3 0 1', 0, 4],
  ['round a corner', '52 .1', -45, 4],
  ['two ways round', '01 23', 0, 5],
  ['a roundabout', '.0. 354 .1.', -45, 6, { carrier: 5 }],
  ['only two are astray', '24 01', -45, 4, { astray: 2 }],
  ['two circles of one colour', '02 21 10', 0, 7],
  ['few petals, long ways', '.4 01 23', 0, 7, { gaps: 7 }],
  ['six colours', '05 23 14', 0, 9],
];

/** The main line introduces the game with this board: a hand shows the gesture there, too. */
const mainLineFirst = 76002;

function board(rows: string, tilt: number, turns: number, twist: Twist, dice: Dice): CircleLevel {
  const found = rows
    .split(' ')
    .flatMap((row, y) => [...row].flatMap((sign, x) => (sign === '.' ? [] : [[x, -y, Number(sign)]])));
  const cells = found.map(([x, y]): [number, number] => [x, y]);
  const colours = found.map(([, , colour]) => colour);
  const { places, circles } = layOut(cells);
  const homes = places.map((_, place) => colours.filter((_, i) => circles[i].includes(place)));
  const strays = (petals: number[]) =>
    petals.filter((colour, place) => colour >= 0 && !homes[place].includes(colour)).length;
  const isScrambled = (petals: number[]) =>
    twist.astray
      ? strays(petals) === twist.astray
      : strays(petals) >= Math.min(turns, (places.length - (twist.gaps ?? 0)) / 2);

  /** A turn brings at most four petals home, which prunes the search. */
  function solve(petals: number[], left: number, last = -1): string[] | undefined {
    const away = strays(petals);
    if (!away) return [];
    if (away > 4 * left) return undefined;
    for (const [i, circle] of circles.entries()) {
      // Circles that share nothing are turned in one order only.
      if (i === last || (i < last && !circle.some((place) => circles[last].includes(place)))) continue;
      for (const quarters of [1, -1, 2]) {
        const rest = solve(turn(petals, circle, quarters), left - 1, i);
        if (rest) return [`${i}:${quarters}`, ...rest];
      }
    }
    return undefined;
  }

  for (let draft = 0; draft < 5000; draft++) {
    const gaps = twist.gaps ? dice.mix([...places.keys()]).slice(0, twist.gaps) : [];
    let petals = homes.map((home, place) =>
      gaps.includes(place) ? -1 : dice.pick(home.filter((colour) => colour !== twist.carrier)),
    );
    const solution: string[] = [];
    for (let last = -1; solution.length < turns; ) {
      const circle = dice.pick([...circles.keys()].filter((i) => i !== last));
      const quarters = turns === 1 ? -1 : dice.pick([1, -1, 2]);
      petals = turn(petals, circles[circle], -quarters);
      solution.unshift(`${circle}:${quarters}`);
      last = circle;
    }
    if (isScrambled(petals) && !solve(petals, Math.min(turns - 1, 6)))
      return { cells, tilt, colours, petals, solution };
  }
  throw new Error(`No board "${rows}" needs ${turns} turns.`);
}

export const make = () =>
  Object.fromEntries(
    boards.map(([idea, rows, tilt, turns, twist = {}], i) => [
      76001 + i,
      {
        idea,
        teaches: [76001, mainLineFirst].includes(76001 + i) || undefined,
        ...board(rows, tilt, turns, twist, new Dice(seeded(i + 1))),
      },
    ]),
  );
