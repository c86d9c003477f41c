/** All orders in which so many things can come. */
export const ordersOf = (count: number): number[][] =>
  count === 0
    ? [[]]
    : ordersOf(count - 1).flatMap((order) => order.concat(0).map((_, at) => order.toSpliced(at, 0, count - 1)));
