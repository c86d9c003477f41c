/*
 * Makes the level records from the hands and the winning lines, matched by position, so both lists
 * must keep the same order.
 */
import { EMEventDef } from './EMDef';
import { winningLines } from './texts';

const hands = [
  ['41 42 15 35 14 34 13', '18 38 16 36', 'pass, so that the pairs get broken'],
  ['41 11 31 1C 3C 1A 3A', '12 32 1D', 'draw out the twos one by one'],
  ['12 1C 3C 15 35 13 33', '32 22 2C 0C 16 36 23 03', 'equal cards do not beat'],
  ['1D 3D 15 35 14 13', '11 31 2D 16 25 05 33', 'spend the pair to draw the aces'],
  ['41 42 11 31 21 01 14 13', '12 32 22 02 16', 'break up a bomb'],
];

/** The hands are set by hand; each solution is its level's tip. */
export const make = () =>
  Object.fromEntries(
    hands.map(([player, computer, idea], i) => {
      // '3-不出' becomes: wait 0.5, play the 3, wait until the buttons are shown again, pass.
      const solution = winningLines[i]
        .split('-')
        .flatMap((move, turn) => [{ wait: turn ? EMEventDef.SetOptionBtnsVisible : 0.5 }, move]);
      return [54016 + i, { player, computer, idea, solution }];
    }),
  );
