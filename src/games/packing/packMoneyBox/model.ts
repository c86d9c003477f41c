import { Draws } from '../../../core/services/Draws';
import type { Random } from '../../../engine/random';
import { type Floor, type Kinds, layOut } from '../../../kits/exitBoard/floor';
import type { Cell } from '../../../kits/grids/cells';
import { dealInGroups } from '../../../kits/slots/deal';

export interface MoneyLevel {
  floor: Floor;
  /** Holding boxes that are open from the start. */
  boxes: number;
  /** Coins per pig. */
  eliminateNum: number;
  /** The pigs' kinds, in parts: the coins of each part are mixed among themselves. */
  segments: number[][];
}

export interface Deal {
  pigs: number[];
  coins: number[];
}

export function dealCoins({ segments, eliminateNum }: MoneyLevel, random: Random): Deal {
  const draws = new Draws(random);
  const pigs = segments.flatMap((kinds) => draws.shuffle([...kinds]));
  const sizes = segments.map(({ length }) => length);
  return { pigs, coins: dealInGroups(pigs, sizes, { setSize: eliminateNum, random }) };
}

/**
 * What a quick player taps, who sees the grid and two pigs: the door before the nearest coin that the front pig wants.
 * Coins for the next pig are less in the way than others.
 */
export function quickTap({ exits }: Floor, grid: Kinds, [wanted, next]: readonly number[]): Cell | undefined {
  let best: Cell | undefined;
  let least = Number.POSITIVE_INFINITY;
  for (const exit of exits) {
    let cost = 0;
    let row = exit.x;
    if (grid[row][exit.y] === undefined) continue;
    for (; row < grid.length && grid[row][exit.y] !== wanted; row++) cost += grid[row][exit.y] === next ? 2 : 3;
    if (cost < least) [best, least] = [exit, cost];
  }
  return best;
}

/** Whether a player wins the deal without tools, who lets every full pig leave before the next tap. */
export function wins({ floor, boxes, eliminateNum }: MoneyLevel, deal: Deal, choose = quickTap): boolean {
  const [pigs, coins] = [[...deal.pigs], [...deal.coins]];
  const grid = layOut(floor, coins);
  const held: number[] = [];
  let fed = 0;
  while (pigs.length) {
    const parked = held.indexOf(pigs[0]);
    if (parked >= 0) held.splice(parked, 1);
    else {
      const { x, y } = choose(floor, grid, pigs)!;
      const coin = grid[x][y]!;
      for (let row = x; row < floor.rows; row++) grid[row][y] = row + 1 < floor.rows ? grid[row + 1][y] : coins.shift();
      if (coin !== pigs[0]) {
        if (held.push(coin) >= boxes) return false;
        continue;
      }
    }
    if (++fed < eliminateNum) continue;
    fed = 0;
    pigs.shift();
  }
  return true;
}
