import { Draws } from '../../../core/services/Draws';
import type { Random } from '../../../engine/random';
import { type CartLevel, maxCupNum, maxRow, pathLength, seenColumns } from './ShoppingCartSortDef';

/** What an unhurried player needs for a cup. */
export const secondsACup = 1.25;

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

export interface CartPlan {
  color: number;
  needs: number;
  /** When it rolls in, and by when it has to be full. */
  enters: number;
  due: number;
}

/** The carts that still wait outside: the first rolls in after so many seconds. */
export function plansOf({ addCartDelatTime, cartSpeed }: CartLevel, cartArr: readonly number[], first = 0): CartPlan[] {
  return cartArr.map((color, i) => {
    const enters = first + i * addCartDelatTime;
    // There is time to spare.
    return { color, needs: maxCupNum, enters, due: enters + pathLength / cartSpeed - maxCupNum * secondsACup };
  });
}

/** How many cups are missing when a cart is late for somebody who serves the oldest one that has a cup in sight. */
export function missingCups(plans: readonly CartPlan[], cupArr: readonly number[]): number {
  const rows = intoRows(cupArr);
  let carts = plans.map((plan) => ({ ...plan }));
  for (let now = 0; carts.length; now += secondsACup) {
    if (now > carts[0].due) return carts.reduce((sum, { needs }) => sum + needs, 0);
    for (const cart of carts.filter(({ enters }) => enters <= now)) {
      const [cup] = findCups(rows, (color) => color === cart.color, seenColumns);
      if (!cup) continue;
      rows[cup[0]].splice(cup[1], 1);
      cart.needs--;
      break;
    }
    carts = carts.filter(({ needs }) => needs);
  }
  return 0;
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
    if (isShort || tries === 200 || !missingCups(plansOf(level, cartArr), cupArr)) return { cartArr, cupArr };
  }
}
