/** Far apart first, so that few colours are easy to tell. */
const colorOrder = [0, 1, 5, 3, 8, 7, 2, 9, 4, 6];

const board = (
  idea: string,
  colors: number,
  cartNum: number,
  segmentCfgs: number[],
  addCartDelatTime: number,
  cartSpeed: number,
) => ({
  idea,
  colorConfigs: colorOrder.slice(0, colors).map((colorType) => ({ colorType, cartNum })),
  segmentCfgs,
  addCartDelatTime,
  cartSpeed,
  solution: [{ bot: 19 }],
});

/** Carts and cups are dealt in play. */
export const make = () => ({
  1: board('three cups a cart', 4, 2, [], 5, 90),
  2: board('cups move up the shelves', 6, 3, [6, 6], 5.2, 100),
  3: board('quick carts', 5, 2, [], 5.1, 135),
  4: board('cups out of sight', 8, 3, [12], 5.5, 100),
  5: board('a rush of carts', 6, 2, [], 4.7, 95),
  6: board('ten colours, cups out of sight', 10, 3, [12, 12], 5.6, 105),
});
