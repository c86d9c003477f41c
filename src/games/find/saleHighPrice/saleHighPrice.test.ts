/*
 * Plays one board with different solutions and checks the outcome, then checks the prices and
 * lines of every find.
 */
import { expect, test } from 'vitest';
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { tryLevel } from '../../../kits/makers/trial';
import type { Solution } from '../../../kits/replay/solution';
import { finds } from './finds';
import { saleLevel } from './level';
import { sandings, sell } from './maker';

/**
 * One more sanding by the button with its wait; the tap on the item is cut off.
 */
const again = sandings(2).slice(2);

// True is a win, false a loss, undefined neither. In the case of the second tap on the item, five
// steps make four sandings, because the repeated tap does nothing.
test.each<[string, Solution, boolean | undefined]>([
  ['sold after four', [...sandings(4), sell], true],
  ['sold too early', [...sandings(3), sell], false],
  ['sold too late', [...sandings(5), sell], false],
  ['sanded to nothing', sandings(6), false],
  ['a second tap on the item sands nothing', [...sandings(1), ...sandings(4), sell], true],
  ['a doubled press sands once', [...sandings(3), { tap: [-175, -452], times: 2 }, { wait: 3.1 }, sell], true],
  [
    'a trembling fingertip taps',
    [
      {
        drag: Array.from({ length: 13 }, (_, i) => [i % 2 ? 2 : 0, -118] as const),
      },
      { wait: 3.1 },
      ...again,
      ...again,
      ...again,
      sell,
    ],
    true,
  ],
  [
    'a stroke is no tap',
    [
      {
        drag: [
          [0, -118],
          [20, -118],
        ],
      },
      { wait: 3.1 },
      ...again,
      sell,
    ],
    undefined,
  ],
])('%s', (_, solution, win) => {
  const level = () => saleLevel({ find: 'crown' });
  expect(tryLevel({ kind: GameTypeDef.SaleHighPrice, folder: 'saleHighPrice', level, solution, seconds: 4 }).win).toBe(
    win,
  );
});

test.each(Object.entries(finds))(
  'the %s is dearest after four sandings, and has a line for each',
  (_, { prices, talks }) => {
    // indexOf finds the first highest price, so an equal one before the fourth sanding fails too.
    expect(prices.indexOf(Math.max(...prices))).toBe(4);
    expect([prices.length, talks.length]).toEqual([7, 7]);
  },
);
