import type { Dice } from '../../../../kits/makers/Dice';
import { HexGrid } from '../../common/circleCat/hex';
import { MazeDuel } from './MazeDuel';
import { type Found, shortestOf } from './mazes';

export interface FieldPlan {
  idea: string;
  rows: number;
  cols: number;
  /** So many obstacles stand about. */
  stones: number;
  holes?: number;
  /** The runner begins a step or two from the middle. */
  offCentre?: boolean;
  /** The right first block isn't beside the runner. */
  far?: boolean;
  /** How often whoever blocks the way to the nearest exit may win. */
  luck: readonly [least: number, most: number];
}

/** Strews obstacles until one first block alone makes sure of the runner. */
function strew(
  { rows, cols, stones, holes = 0, offCentre, far, luck: [low, high] }: FieldPlan,
  dice: Dice,
): Found | undefined {
  const grid = new HexGrid(rows, cols, true);
  const middle = grid.indexOf({ row: Math.floor(rows / 2), col: Math.floor((cols - 1) / 2) });
  const start = offCentre ? dice.pick(grid.links[middle]) : middle;
  const cells = dice.mix(grid.cells.filter((cell) => cell !== start));
  const pits = cells.filter((cell) => !grid.isEdge(cell)).slice(0, holes);
  const exits = grid.exits(pits, true);
  const free = [start, ...cells.filter((cell) => !pits.includes(cell)).slice(stones)];
  // The runner never gets to an exit that lies behind others.
  const inside = free.filter((cell) => !exits.includes(cell));
  const ways = free.filter((cell) => inside.includes(cell) || grid.links[cell].some((next) => inside.includes(next)));
  if (!inside.includes(start) || ways.length > 26) return undefined;
  const duel = new MazeDuel({ rows, cols, start, holes: pits, ways });
  const [first, ...others] = duel.plainFirsts;
  if (first === undefined || others.length || (far && grid.links[start].includes(first))) return undefined;
  const luck = duel.plainWins();
  return luck < low || luck > high ? undefined : { maze: { rows, cols, start, holes: pits, ways: free }, first, luck };
}

export const fieldFor = (plan: FieldPlan, dice: Dice) => shortestOf(plan.idea, 6, 40000, () => strew(plan, dice));
