import type { Dice } from '../../../../kits/makers/Dice';
import { playPlainly } from '../../common/circleCat/drafts';
import { HexGrid } from '../../common/circleCat/hex';
import { type Maze, MazeDuel } from './MazeDuel';

export interface MazePlan {
  idea: string;
  rows: number;
  cols: number;
  /** A hole in the middle. */
  hole?: boolean;
  /** The right first block isn't beside the runner. */
  far?: boolean;
  /** So many free cells, and at least so many of them lead out. */
  ways: readonly [least: number, most: number];
  exits: number;
  /** How often whoever blocks the way to the nearest exit may win. */
  luck: readonly [least: number, most: number];
}

export interface Found {
  maze: Maze;
  /** The one right first block. */
  first: number;
  luck: number;
}

/** Digs ways at random, beginning with the runner's cell. */
function dig(grid: HexGrid, start: number, holes: readonly number[], count: number, dice: Dice): number[] {
  const ways = [start];
  for (let tries = 0; tries < 500 && ways.length < count; tries++) {
    const from = dice.pick(ways);
    const to = dice.pick(grid.links[from]);
    const touches = grid.links[to].filter((next) => ways.includes(next)).length;
    if (!grid.isEdge(from) && !ways.includes(to) && !holes.includes(to) && touches === 1) ways.push(to);
  }
  return ways;
}

/** Opens or walls up a cell. What can't be reached any more is walled up too. */
function change({ start, holes, ways }: Maze, grid: HexGrid, dice: Dice): number[] {
  const cell = dice.pick(grid.cells);
  if (cell === start || holes.includes(cell)) return [...ways];
  const free = ways.includes(cell) ? ways.filter((one) => one !== cell) : [...ways, cell];
  const reached = [start];
  for (const one of reached)
    if (!grid.isEdge(one))
      for (const next of grid.links[one]) if (free.includes(next) && !reached.includes(next)) reached.push(next);
  return reached;
}

/** Changes a maze until one first block alone is right, and the plain player's luck is as wanted. */
function search(plan: MazePlan, dice: Dice): Found | undefined {
  const {
    rows,
    cols,
    hole,
    far,
    ways: [least, most],
    exits: fewest,
    luck: [low, high],
  } = plan;
  const grid = new HexGrid(rows, cols, true);
  const holes = hole ? [grid.indexOf({ row: (rows - 1) / 2, col: Math.floor(cols / 2) })] : [];
  const exits = grid.exits(holes, true);
  const start = dice.pick(grid.cells.filter((cell) => !exits.includes(cell)));
  let maze: Maze = { rows, cols, start, holes, ways: dig(grid, start, holes, least, dice) };
  let found: Found | undefined;
  let score = Number.POSITIVE_INFINITY;
  for (let tries = 0; tries < 500 && score; tries++) {
    let next = maze;
    for (let left = dice.between(1, 3, 1); left > 0; left--) next = { ...next, ways: change(next, grid, dice) };
    const out = next.ways.filter((cell) => exits.includes(cell));
    if (next.ways.length < least || next.ways.length > most || out.length < fewest) continue;
    if (out.some((cell) => grid.links[start].includes(cell)) || (hole && out.every((cell) => grid.isEdge(cell))))
      continue;
    const duel = new MazeDuel(next);
    const { firsts } = duel;
    const [first] = firsts;
    const luck = duel.plainWins();
    const isSure = firsts.length === 1 && duel.plainWins(first) === 1;
    const isNear = grid.links[start].includes(first);
    const miss = isSure
      ? Math.max(0, low - luck, luck - high) + (far && isNear ? 1 : 0)
      : 2 + Math.abs(firsts.length - 1);
    if (miss > score) continue;
    [maze, score] = [next, miss];
    found = isSure && !miss ? { maze, first, luck } : undefined;
  }
  return found;
}

const boardOf = ({ rows, cols, start, holes, ways }: Maze) => ({
  rows,
  cols,
  start,
  obscaleCount: 0,
  stones: new HexGrid(rows, cols).cells.filter((cell) => !ways.includes(cell) && !holes.includes(cell)),
  ...(holes.length && { holes }),
});

/** How many turns it takes to shut the runner in and to fill up the room that it has then. */
const turnsIn = ({ maze, first }: Found): number => playPlainly({ ...boardOf(maze), first }, true, 100).turns;

export const mazeFor = (plan: MazePlan, dice: Dice) => shortestOf(plan.idea, 12, 400, () => search(plan, dice));

/** Of a few boards the one that takes the fewest turns, with its right first block. */
export function shortestOf(idea: string, few: number, mostTries: number, draw: () => Found | undefined) {
  const found: Found[] = [];
  for (let tries = 0; tries < mostTries && found.length < few; tries++) {
    const one = draw();
    if (one) found.push(one);
  }
  if (!found.length) throw new Error(`No board for "${idea}".`);
  const { maze, first, luck } = found.reduce((best, one) => (turnsIn(one) < turnsIn(best) ? one : best));
  return {
    idea,
    ...boardOf(maze),
    first,
    wins: Math.round(100 * luck),
    solution: [`${first}`, { bot: 20 }],
  };
}
