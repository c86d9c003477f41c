/*
 * Turns the plans into numbered levels and tries each one out by simulated play before accepting
 * it. A plan's kinds are mixed and dealt to its pigs, then 400 deals are played by quickTap and
 * the won ones again by random taps. A plan outside the limits stops the whole run with an error.
 * The random source is seeded by the plan's position, so moving a plan or adding a draw changes
 * the results.
 */
import { seeded, seedOf } from '../../../engine/random';
import { floorOf } from '../../../kits/exitBoard/floor';
import { Dice } from '../../../kits/makers/Dice';
import { kindsInTurn } from '../../../kits/slots/deal';
import { dealCoins, type MoneyLevel, type quickTap, wins } from './model';

type Plan = [idea: string, cols: number, rows: number, sides: number[], boxes: number, coins: number, segments: string];

/** A segment "6/4" has six pigs of four kinds. */
const plans: Plan[] = [
  ['feed the front pig', 4, 4, [], 5, 3, '3/2 3/3'],
  ['park what is in the way', 6, 6, [], 5, 3, '6/3 8/4'],
  ['side doors', 5, 5, [2], 4, 3, '4/4 6/4'],
  ['side doors', 6, 6, [2, 4], 4, 3, '6/3 6/4 6/4'],
  ['hungrier pigs', 5, 5, [], 5, 4, '4/4 5/4'],
  ['hungrier pigs', 6, 6, [3], 5, 4, '4/4 5/5 6/4'],
  ['few deep columns', 4, 6, [], 5, 3, '4/3 4/4 4/4'],
  ['few deep columns', 5, 6, [3], 4, 3, '4/4 5/5 5/5 5/4'],
  ['five coins a pig', 6, 5, [2], 5, 5, '3/3 4/4 3/3'],
  ['five coins a pig', 6, 6, [2, 4], 5, 5, '3/3 4/4 3/3 4/4'],
];

/** Red, yellow, green, blue, purple, pink, orange: far enough apart on dark velvet. */
const coinKinds = [0, 2, 3, 5, 6, 7, 1];

export function make() {
  const levels = plans.map(([idea, cols, rows, sides, boxes, eliminateNum, parts], i) => {
    const random = seeded(seedOf('packMoneyBox', i));
    const kinds = new Dice(random).mix(coinKinds.slice(0, i < 4 ? 5 : 6));
    const segments = parts.split(' ').map((part, at) => {
      const [pigs, count] = part.split('/').map(Number);
      // The kinds are doubled so that the window can wrap round: with six kinds, the fourth part
      // starts at index 3 and takes 3, 4, 5 and 0.
      return kindsInTurn([...kinds, ...kinds].slice(at, at + count), pigs);
    });
    const level: MoneyLevel = { floor: floorOf('^'.repeat(cols), rows, sides), boxes, eliminateNum, segments };
    const shown = Array.from({ length: 400 }, () => dealCoins(level, random)).filter((deal) => wins(level, deal));
    // A percentage, as 400 deals divided by 4 make 100: at least 40 must be won.
    const good = shown.length / 4;
    if (good < 10) throw new Error(`Stage ${i + 1} would have to be dealt too often: ${good} % are good.`);
    const dice = new Dice(random);
    // Empty exits are left out, because wins takes a coin from whichever cell is chosen.
    const blindTap: typeof quickTap = ({ exits }, grid) =>
      dice.pick(exits.filter(({ x, y }) => grid[x][y] !== undefined));
    const blindWins = Math.round((100 * shown.filter((deal) => wins(level, deal, blindTap)).length) / shown.length);
    // The first stage is exempt. The share is rounded before the test, so 24.5 already fails.
    if (i && blindWins >= 25) throw new Error(`Blind taps win stage ${i + 1} in ${blindWins} % of its deals.`);
    return [i + 1, { idea, ...level, blindWins, solution: [{ bot: 20 }] }];
  });
  return Object.fromEntries(levels);
}
