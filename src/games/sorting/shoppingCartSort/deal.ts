import { Draws } from '../../../core/services/Draws';
import type { Random } from '../../../engine/random';
import { type CartLevel, maxCupNum, maxRow, pathLength, seenColumns } from './ShoppingCartSortDef';

/** What an unhurried player needs for a cup. */
const secondsACup = 1.25;

export const intoRows = <T>(cups: readonly T[]): T[][] =>
  Array.from({ length: maxRow }, (_, row) => cups.filter((_, k) => k % maxRow === row));

/** Row and column of the cups that are wanted, column after column. */
export function findCups<T>(
  rows: readonly T[][],
  isWanted: (cup: T) => boolean,
  columns = Math.max(...rows.map(({ length }) => length)),
) {
  const found: [row: number, column: number][] = [];
  for (let column = 0; column < columns; column++)
    for (const [row, cups] of rows.entries())
      if (column < cups.length && isWanted(cups[column])) found.push([row, column]);
  return found;
}

/** Three cups for each cart, mixed within its segment. */
export function segmentCups(cartArr: readonly number[], segmentCfgs: readonly number[], draws: Draws): number[] {
  const carts = [...cartArr];
  const cupsOf = (count: number) =>
    draws.shuffle(carts.splice(0, count).flatMap((color) => Array<number>(maxCupNum).fill(color)));
  const cupArr: number[] = [];
  for (const size of segmentCfgs) {
    if (size > carts.length) {
      console.error('分段数比总购物车数大!');
      return cupArr;
    }
    cupArr.push(...cupsOf(size));
  }
  return [...cupArr, ...cupsOf(carts.length)];
}

/** Whether somebody who serves the oldest cart that has a cup in sight fills all of them with time to spare. */
function quickPlayerWins(
  { addCartDelatTime, cartSpeed }: CartLevel,
  cartArr: readonly number[],
  cupArr: readonly number[],
): boolean {
  const rows = intoRows(cupArr);
  let carts = cartArr.map((color, i) => ({ color, enters: i * addCartDelatTime, needs: maxCupNum }));
  for (let now = 0; carts.length; now += secondsACup) {
    if (now + 3 * secondsACup > carts[0].enters + pathLength / cartSpeed) return false;
    for (const cart of carts.filter(({ enters }) => enters <= now)) {
      const [cup] = findCups(rows, (color) => color === cart.color, seenColumns);
      if (!cup) continue;
      rows[cup[0]].splice(cup[1], 1);
      cart.needs--;
      break;
    }
    carts = carts.filter(({ needs }) => needs);
  }
  return true;
}

/** Deals again until that player wins. */
export function dealCarts(level: CartLevel, random: Random) {
  const draws = new Draws(random);
  for (let tries = 1; ; tries++) {
    const cartArr = draws.shuffle(
      level.colorConfigs.flatMap(({ colorType, cartNum }) => Array<number>(cartNum).fill(colorType)),
    );
    const cupArr = segmentCups(cartArr, level.segmentCfgs, draws);
    const isShort = cupArr.length < maxCupNum * cartArr.length;
    if (isShort || tries === 200 || quickPlayerWins(level, cartArr, cupArr)) return { cartArr, cupArr };
  }
}
