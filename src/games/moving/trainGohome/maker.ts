/*
 * Turns five hand-set boards into finished levels, each with a solution that has been played. For
 * each line it collects possible rails, tries them from the shortest up in the real level, and
 * keeps the first that holds; the next line then builds on the rails already kept. A board that is
 * won too simply or not at all stops the whole run with an error. The dice are seeded by level, so
 * a run can be repeated.
 */
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { seeded, seedOf } from '../../../engine';
import { lengthOf } from '../../../engine/geometry';
import { Dice } from '../../../kits/makers/Dice';
import { isSteady, type Trial, tryLevel } from '../../../kits/makers/trial';
import { Ways } from '../../../kits/makers/ways';
import type { Solution, Spot } from '../../../kits/replay/solution';
import { carSize } from './art';
import { type Line, type TrainLevel, trainLevel } from './level';

const [low, high] = [-410, 385];
const up = (from: number, to: number, cars: number): Line => ({ from: [from, low], to: [to, high], cars });

const boards: (TrainLevel & { idea: string })[] = [
  {
    idea: 'round what is parked',
    ground: 'meadow',
    lines: [up(-150, 130, 3)],
    sidings: [
      [-300, -130, 7],
      [340, 130, 7],
    ],
  },
  {
    idea: 'round behind a station',
    ground: 'dusk',
    lines: [
      { from: [0, -240], to: [0, 210], cars: 5 },
      { from: [-245, -150], to: [245, -150], cars: 3 },
      { from: [245, 120], to: [-245, 120], cars: 4 },
    ],
  },
  {
    idea: 'between the lorries',
    ground: 'beach',
    lines: [up(0, 0, 4)],
    roads: [
      { y: -130, starts: [-300, -200] },
      { y: 150, starts: [-320], leftwards: true },
    ],
  },
  {
    idea: 'a longer rail comes later',
    ground: 'autumn',
    lines: [up(-220, 220, 2), up(220, -220, 3)],
    sidings: [
      [-440, -10, 4],
      [440, -10, 4],
    ],
  },
  {
    idea: 'one gap for two',
    ground: 'snow',
    lines: [up(-220, -220, 2), up(220, 220, 4)],
    sidings: [
      [-356, 130, 6],
      [356, 130, 6],
    ],
  },
];

/**
 * Rails are sought for x from −324 to 324 and y from −440 to 424.
 */
const ways = new Ways({ x: -324, y: -440, width: 648, height: 864 });

/** The shortest rail over some places, clear of all that stands. */
function rail({ lines, sidings = [] }: TrainLevel, line: Line, ...over: Spot[]): Spot[] | undefined {
  // Keeps a margin round parked rows and other lines' stations and sheds; the line's own ends are
  // exempt, or no rail could start. Seven wagons at −300, −130 block all x below −300 + 308 + 62 =
  // 70 while y is between −220 and −40. Lorries are left to the trial, as they move.
  const isBlocked = (x: number, y: number) =>
    sidings.some(([sx, sy, wagons]) => Math.abs(x - sx) < (wagons * carSize[0]) / 2 + 62 && Math.abs(y - sy) < 90) ||
    lines.some(
      (other) =>
        other !== line && [other.from, other.to].some(([ox, oy]) => Math.abs(x - ox) < 112 && Math.abs(y - oy) < 125),
    );
  if (over.some((spot) => isBlocked(...spot))) return undefined;
  const way = [line.from];
  for (const stop of [...over, line.to]) {
    const leg = ways.find(way.at(-1)!, stop, isBlocked);
    if (!leg) return undefined;
    // A leg starts with the stop that the way already ends on, so that one is dropped.
    way.push(...leg.slice(1));
  }
  return way.some((_, i) => i > 1 && isHairpin(way[i - 2], way[i - 1], way[i])) ? undefined : rounded(way);
}

function isHairpin([ax, ay]: Spot, [bx, by]: Spot, [cx, cy]: Spot): boolean {
  // True for a turn of more than about 148 degrees, where the rail would nearly run back along
  // itself.
  return Math.cos(Math.atan2(by - ay, bx - ax) - Math.atan2(cy - by, cx - bx)) < -0.85;
}

/** Cuts the corners, as a hand does. */
function rounded(way: readonly Spot[]): Spot[] {
  const towards = ([x, y]: Spot, [toX, toY]: Spot): Spot => {
    // A cut begins 44 units from the corner, but at most 35% along the leg: 44 on a leg of 200, 35
    // on one of 100. Cuts from both ends of a leg therefore never cross.
    const share = Math.min(0.35, 44 / Math.hypot(toX - x, toY - y));
    return [Math.round(x + (toX - x) * share), Math.round(y + (toY - y) * share)];
  };
  // The first and last places have one neighbour and stay as they are, so the rail still joins
  // station and shed.
  return way.flatMap((spot, i) =>
    way[i - 1] && way[i + 1] ? [towards(spot, way[i - 1]), towards(spot, way[i + 1])] : [spot],
  );
}

const drawn = (rails: readonly Spot[][]): Solution => rails.map((drag) => ({ drag }));
const trialOf = (board: TrainLevel, rails: readonly Spot[][]): Trial => ({
  kind: GameTypeDef.TrainGohome,
  folder: 'trainGohome',
  // Trains wait until every station has a rail, so a trial with fewer rails must leave out the
  // later lines.
  level: () => trainLevel({ ...board, lines: board.lines.slice(0, rails.length) }),
  solution: drawn(rails),
  seconds: 15,
});

/** Rail by rail: the shortest of many that still lets all trains so far come home, also with an unsure hand. */
function solve(board: TrainLevel, dice: Dice): Spot[][] | undefined {
  const rails: Spot[][] = [];
  for (const line of board.lines) {
    const spot = (): Spot => [dice.between(-310, 310), dice.between(-420, 410)];
    // 240 tries with one, two or three random stops in turn, 80 of each.
    const detours = Array.from({ length: 240 }, (_, i) =>
      rail(board, line, ...Array.from({ length: 1 + (i % 3) }, spot)),
    );
    // Sorting comes before the trials, so the first steady way is the shortest, and longer ones
    // need not be played.
    const found = [rail(board, line), ...detours]
      .filter((way) => way !== undefined)
      .sort((a, b) => lengthOf(a) - lengthOf(b))
      .find((way) => isSteady(trialOf(board, [...rails, way]), 12, 6));
    // Earlier rails are not changed here; the caller starts the board afresh.
    if (!found) return undefined;
    rails.push(found);
  }
  return rails;
}

export function make(): Record<string, TrainLevel & { solution: Solution }> {
  const levels: ReturnType<typeof make> = {};
  for (const [i, board] of boards.entries()) {
    const dice = new Dice(seeded(seedOf(74, 'rails', i + 1)));
    const shortest = board.lines.map((line) => rail(board, line)!);
    // Only the first level may be won by the shortest rails; the others must ask for a detour.
    if (i > 0 && tryLevel(trialOf(board, shortest)).win)
      throw new Error(`Level ${i + 1} is won by its shortest rails.`);
    let rails: Spot[][] | undefined;
    // The dice roll on between tries, so each try gets other stops.
    for (let tries = 0; tries < 3 && !rails; tries++) rails = solve(board, dice);
    if (!rails) throw new Error(`Level ${i + 1}: no rails were found.`);
    // The first level also shows its rail with the guiding hand.
    levels[61001 + i] = { ...board, ...(i === 0 && { guide: rails[0] }), solution: drawn(rails) };
  }
  return levels;
}
