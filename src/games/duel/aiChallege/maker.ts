/*
 * Turns the table of twelve stages into records keyed from 1, each passed through proven.
 */
import { proven } from '../common/counting/proven';

/** Amount, things in a row, idea. The computer begins where the amount is a round one. */
const stages = [
  [10, 4, 'fours, laid out in rows'],
  [15, 4, 'fours, laid out in rows'],
  [17, 5, 'fours against the rows'],
  [20, 5, 'fours, the computer begins'],
  [23, 6, 'fours against the rows'],
  [26, 0, 'fours in a coil'],
  [14, 3, 'threes, laid out in rows'],
  [16, 4, 'threes against the rows'],
  [18, 5, 'threes, the computer begins'],
  [22, 5, 'threes against the rows'],
  [24, 0, 'threes, the computer begins'],
  [29, 0, 'threes in a coil'],
] as const;

export const make = () =>
  Object.fromEntries(
    stages.map(([amount, across, idea], i) => {
      const most = i < 6 ? 3 : 2;
      // If the amount is a multiple of most + 1, whoever begins can be beaten: with 20 things and
      // up to 3 a turn, each round can be filled up to 4. The computer begins there, which leaves
      // the player the winning side.
      const aiFirst = amount % (most + 1) === 0 || undefined;
      const guide = i === 0 || undefined;
      return [i + 1, proven({ idea, amount, across, most, lastWins: true, aiFirst, atOnce: amount > 19, guide })];
    }),
  );
