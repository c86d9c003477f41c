/*
 * Lists the ten boards of the coin game by level number, each with its idea, shop, colours and
 * covers.
 */
import type { CoinLevel } from './level';

/**
 * Each digit of `targets` is one container, so '22615' gives five, two of which ask for colour 2.
 * `more` is spread after the defaults and can replace them, `free` too.
 */
const board = (idea: string, shop: number, targets: string, locked: number, more: Partial<CoinLevel> = {}) => ({
  idea,
  shop,
  targets: [...targets].map(Number),
  free: 2,
  locked,
  ...more,
  solution: [{ bot: 20 }],
});

/** The coins are dealt in play. The list plays the boards in the pairs 1 2, 3 6, 5 8, 7 4 and 9 10. */
export const make = () => ({
  1: board('each colour to its badge', 0, '123', 1, { maxLayerNum: 3 }),
  2: board('each colour to its badge', 0, '13245', 1),
  3: board('covered coins', 1, '4236', 2, { marks: [1, 2] }),
  6: board('covered coins', 1, '524136', 2, { marks: [2, 3] }),
  5: board('one colour, two grooves', 2, '22615', 1),
  8: board('one colour, two grooves', 2, '1123345', 1, { marks: [2, 4] }),
  7: board('all covered', 3, '72846', 1, { marks: [5, 5] }),
  4: board('eight colours', 3, '17248356', 2, { marks: [2, 4], maxLayerNum: 6 }),
  9: board('thin layers', 4, '248617', 2, { maxLayerNum: 8, marks: [1, 3] }),
  10: board('eight colours, all covered', 4, '65384271', 2, { marks: [8, 8], maxLayerNum: 8 }),
});
