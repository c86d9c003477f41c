/*
 * Plays solutions on a small board and compares the outcome: true for a win, false for a crash,
 * undefined when neither has come about in time.
 */
import { expect, test } from 'vitest';
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { tryLevel } from '../../../kits/makers/trial';
import type { Move, Solution, Spot } from '../../../kits/replay/solution';
import { lineCircuitLevel } from './level';

/**
 * Two pairs whose straight lines cross in the middle, so one wire has to go round.
 */
const [left, right, top, bottom]: Spot[] = [
  [-150, 0],
  [150, 0],
  [0, 150],
  [0, -150],
];
const level = () =>
  lineCircuitLevel({
    theme: 'workshop',
    pairs: [
      [left, right],
      [top, bottom],
    ],
    chips: [[-280, 0]],
  });
const across: Move = { drag: [left, right] };
/**
 * Leaves the top sideways to x, runs down and comes back to the bottom. 260 passes outside the
 * bulb at 150, -280 runs over the chip, and 370 is beyond the board's half width of 350.
 */
const round = (x: number): Spot[] => [top, [x, 150], [x, -150], bottom];

// The crossings start at different moments, because electrons leave every 0.06 s and a crash must
// not depend on where in that rhythm the second wire is joined.
test.each<[string, Solution, boolean | undefined]>([
  ['round the other wire', [across, { drag: round(260) }], true],
  ['from the bulb to the battery', [{ drag: [right, left] }, { drag: round(260).reverse() }], true],
  ['a wire that was let go is drawn again', [{ drag: [top, [0, -60]] }, across, { drag: round(260) }], true],
  ['a wire crosses itself', [{ drag: [left, [50, 0], [0, 50], [0, -50], right] }, { drag: round(260) }], true],
  ['over a chip, however fast', [across, { drag: round(-280), for: 0.01 }], false],
  ['off the board', [across, { drag: round(370) }], undefined],
  [
    'a second finger draws nothing',
    [
      across,
      {
        drag: [
          [0, 400],
          [0, 400],
          [0, 400],
          [0, 400],
        ],
        with: round(260),
      },
    ],
    undefined,
  ],
  ...[0, 0.02, 0.05, 0.08, 0.1].map((wait): [string, Solution, boolean] => [
    `a crossing, ${wait} s later`,
    [across, { wait: 1 + wait }, { drag: [top, bottom] }],
    false,
  ]),
])('%s', (_name, solution, win) => {
  expect(tryLevel({ kind: GameTypeDef.LineCircuit, folder: 'lineCircuit', level, solution, seconds: 3 }).win).toBe(win);
});
