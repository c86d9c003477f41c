/*
 * Makes the six walls, each together with a solution. For every plan it drafts many walls by
 * playing them forward, rates those that could be finished, and keeps the best one that random
 * play does not get stuck in. The drafts fill the whole grid: each cell ends up as the start of a
 * dart or as a balloon that some throw bursts.
 */
import { seeded, seedOf } from '../../../engine';
import type { Cell } from '../../../kits/grids/cells';
import { CellLayout } from '../../../kits/grids/underFinger';
import { Dice } from '../../../kits/makers/Dice';
import { type Balloon, cellSize, type Dart, flights, type Wall } from './wall';

interface Plan {
  idea: string;
  lines: number;
  columns: number;
  colours: number;
  seconds: number;
  /** A dart has to be thrown against another on purpose. */
  bounces?: boolean;
}

const plans: readonly Plan[] = [
  { idea: 'a dart bursts its own colour', lines: 5, columns: 4, colours: 2, seconds: 60 },
  { idea: 'another colour is in the way', lines: 7, columns: 5, colours: 3, seconds: 90 },
  { idea: 'a dart stops a dart in time', lines: 7, columns: 5, colours: 3, seconds: 90, bounces: true },
  { idea: 'long chains across the wall', lines: 9, columns: 6, colours: 4, seconds: 120 },
  { idea: 'a stop among five colours', lines: 9, columns: 6, colours: 5, seconds: 120, bounces: true },
  { idea: 'a full wall with stops', lines: 10, columns: 7, colours: 6, seconds: 150, bounces: true },
];

/** A dart that is on the wall while it is drafted; one that is only there to stop another has no way yet. */
interface Standing {
  cell: Cell;
  dart?: Dart;
}

/**
 * The cells ahead, nearest first and without the start itself; empty at the edge.
 */
function lineFrom(layout: CellLayout, from: Cell, flight: number): Cell[] {
  const next = { x: from.x + flights[flight].x, y: from.y + flights[flight].y };
  return layout.has(next) ? [next, ...lineFrom(layout, next, flight)] : [];
}

/** Plays the wall while making it: all cells before a dart that are still blank become its balloons. */
function draft({ lines, columns, colours, bounces }: Plan, dice: Dice) {
  const layout = new CellLayout(lines, columns, cellSize);
  /** For cells that have been cleared: after how long a chain of throws. */
  const cleared = new Map<number, number>();
  // Darts still to be thrown before the draft is done. Such a cell is neither blank nor passable.
  const standing = new Map<number, Standing>();
  const [balloons, throws] = [[] as Balloon[], [] as Dart[]];
  const isBlank = (cell: Cell) => !cleared.has(layout.indexOf(cell)) && !standing.has(layout.indexOf(cell));
  // Lists the throws possible from a cell. A dart that has been stopped keeps its flight; a new
  // one may take any of the four.
  const optionsOf = ({ cell, dart }: Standing) =>
    (dart ? [dart[3]] : [0, 1, 2, 3]).flatMap((flight) => {
      let way = lineFrom(layout, cell, flight);
      const blanks = way.filter(isBlank);
      // The stop is the second or third blank cell ahead. At least one blank therefore lies before
      // it, which leaves the thrown dart a cell to rest on.
      const stop =
        bounces && !dart && blanks.length > 2 && dice.chance(0.12) ? blanks[dice.between(1, 2, 1)] : undefined;
      if (stop) way = way.slice(0, way.indexOf(stop));
      const own = way.filter(isBlank);
      // No throw may pass a waiting dart, nor burst more than four balloons.
      if (way.some((one) => standing.has(layout.indexOf(one))) || own.length > 4) return [];
      // Crossing cells cleared at depths 1 and 2 gives depth 3, as this throw can only follow
      // those that cleared them.
      const depth = 1 + Math.max(0, ...way.map((one) => cleared.get(layout.indexOf(one)) ?? 0));
      return [{ cell, dart, flight, way, own, stop, depth, worth: depth + (own.length ? 4 : 0) + 3 * dice.random() }];
    });
  // Each round commits the best throw. The order of throws is thus a solution, since a way holds
  // only the dart's own balloons and cells emptied before.
  for (;;) {
    const starts = [...layout.cells.filter(isBlank).map((cell) => ({ cell })), ...standing.values()];
    if (!starts.length) break;
    const [best] = starts.flatMap(optionsOf).sort((a, b) => b.worth - a.worth);
    // Cells are left but no throw is possible: the draft is given up.
    if (!best) return undefined;
    const { cell, flight, way, own, stop, depth } = best;
    // A stopped dart is thrown again as the same object, so the wall holds it once, at its first
    // cell.
    const dart: Dart = best.dart ?? [cell.x, cell.y, dice.between(0, colours - 1, 1), flight];
    throws.push(dart);
    balloons.push(...own.map(({ x, y }): Balloon => [x, y, dart[2]]));
    standing.delete(layout.indexOf(cell));
    for (const one of [cell, ...own]) cleared.set(layout.indexOf(one), depth);
    if (!stop) continue;
    // The blocking cell must get a dart of its own later, and that one has to fly before the
    // stopped dart can go on.
    standing.set(layout.indexOf(stop), { cell: stop });
    standing.set(layout.indexOf(way.at(-1)!), { cell: way.at(-1)!, dart });
  }
  // The set drops second throws by identity. Sorting by line and column fixes the indices that
  // solution and guide refer to.
  const darts = [...new Set(throws)].sort((a, b) => a[0] - b[0] || a[1] - b[1]);
  return { layout, balloons, darts, throws, depth: Math.max(...cleared.values()) };
}
type Draft = NonNullable<ReturnType<typeof draft>>;

/** Throws, round by round, all darts that get off the wall at once; answers how many each round had. */
function cleanRounds({ layout, balloons, darts }: Draft): number[] {
  const onLine = ([x, y, , flight]: Dart, [line, column]: Dart | Balloon) =>
    lineFrom(layout, { x, y }, flight).some((cell) => cell.x === line && cell.y === column);
  // Free means no other dart anywhere on the line and no balloon of another colour.
  const free = darts.filter(
    (dart) =>
      !darts.some((other) => onLine(dart, other)) && !balloons.some((one) => one[2] !== dart[2] && onLine(dart, one)),
  );
  if (!free.length) return [];
  const rest = {
    darts: darts.filter((dart) => !free.includes(dart)),
    balloons: balloons.filter((one) => !free.some((dart) => onLine(dart, one))),
  };
  // Throws and depth are only there to complete the type; the rounds do not read them.
  return [free.length, ...cleanRounds({ layout, throws: [], depth: 0, ...rest })];
}

/** Throws any dart that gets ahead without a wrong balloon, again and again; true if the wall is left stuck. */
function jams(wall: Draft, dice: Dice): boolean {
  let { darts, balloons } = wall;
  const isOn = (cell: Cell) => (one: Dart | Balloon) => one[0] === cell.x && one[1] === cell.y;
  // Ends in any case, as each throw takes a dart off the wall or moves it nearer to the edge.
  for (;;) {
    const throws = darts.flatMap((dart) => {
      const line = lineFrom(wall.layout, { x: dart[0], y: dart[1] }, dart[3]);
      const stop = line.findIndex((cell) => darts.some(isOn(cell)));
      const way = stop < 0 ? line : line.slice(0, stop);
      const burst = way.flatMap((cell) => balloons.filter(isOn(cell)));
      // A dart directly behind another cannot move, and a wrong balloon before the stop rules the
      // throw out.
      if (stop === 0 || burst.some((one) => one[2] !== dart[2])) return [];
      // With a dart at position 2 of the line, the thrown one comes to rest on position 1.
      const rest: Dart[] = stop < 0 ? [] : [[way[stop - 1].x, way[stop - 1].y, dart[2], dart[3]]];
      return [{ dart, burst, rest }];
    });
    if (!throws.length) return darts.length + balloons.length > 0;
    const { dart, burst, rest } = dice.pick(throws);
    darts = [...darts.filter((one) => one !== dart), ...rest];
    balloons = balloons.filter((one) => !burst.includes(one));
  }
}

function wallOf(plan: Plan, number: number): Wall & { idea: string; solution: string[] } {
  // Drafts and trial games draw from the same dice, one after the other, so a change in the number
  // or order of draws changes the walls.
  const dice = new Dice(seeded(seedOf(115, 'wall', number)));
  const rated = Array.from({ length: 500 }, () => draft(plan, dice) ?? [])
    .flat()
    .flatMap((wall) => {
      const rounds = cleanRounds(wall);
      // Rounds of 3 and 2 clear five darts; if the wall has six, it cannot be finished without a
      // collision.
      const needsStop = rounds.reduce((sum, count) => sum + count, 0) < wall.darts.length;
      const counts = Array.from(
        { length: plan.colours },
        (_, id) => wall.balloons.filter((one) => one[2] === id).length,
      );
      // Favours long chains, many balloons and an even share of colours, and counts against darts
      // that are free at the start. Depth 6, 20 balloons, at least 4 of each colour and 3 free
      // darts make 6 + 20 + 8 - 3 = 31.
      const worth = wall.depth + wall.balloons.length + 2 * Math.min(...counts) - (rounds[0] ?? 0);
      return needsStop === Boolean(plan.bounces) ? [{ wall, worth }] : [];
    });
  // Nothing tells a player that a wall is stuck, so a throw that looks safe must be safe.
  const staysOpen = ({ wall }: { wall: Draft }) => !Array.from({ length: 300 }).some(() => jams(wall, dice));
  // Sorted first, so the 300 trial games are played only for the best walls until one passes. If
  // none does, making the wall fails with an error.
  const { balloons, darts, throws } = rated.sort((a, b) => b.worth - a.worth).find(staysOpen)!.wall;
  const { idea, lines, columns, seconds } = plan;
  // Found by identity; a dart that was stopped appears once for every throw.
  const solution = throws.map((dart) => String(darts.indexOf(dart)));
  return {
    idea,
    lines,
    columns,
    balloons,
    darts,
    seconds,
    guide: number === 1 ? Number(solution[0]) : undefined,
    solution,
  };
}

export const make = () => Object.fromEntries(plans.map((plan, i) => [i + 1, wallOf(plan, i + 1)]));
