/*
 * Plays one small town of three cars through different orders of taps, then checks how each game
 * ends and how near the cars came to each other. The cases share `cars`, and an order is a list of
 * indexes into it.
 */
import { expect, test } from 'vitest';
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { stage } from '../../../engine';
import { distance } from '../../../engine/geometry';
import { tryLevel } from '../../../kits/makers/trial';
import { reasonableDriveLevel } from './level';
import { RDCar } from './RDCar';
import { type Car, standOf } from './streets';

/** The first turns left into the street of the second; the third crosses that street further up. */
const cars: Car[] = [
  { ahead: [1, 1], heading: 0, turn: 1 },
  { ahead: [1, 3], heading: 1, turn: 0 },
  { ahead: [1, 3], heading: 0, turn: 0 },
];

test.each<[string, number[], boolean | undefined]>([
  ['the one in the way first', [1, 0, 2], true],
  ['two that want one junction give way', [2, 1, 0], true],
  ['into a standing car', [0], false],
  ['too late to clear the way', [0, 1, 2], false],
  ['one is left', [1, 1, 0], undefined],
])('%s', (_name, order, win) => {
  let nearest = Number.POSITIVE_INFINITY;
  // A tap goes where its car stands at the start. Car 0 waits halfway between 0,1 and 1,1, so x =
  // (0.5 − 1.5) × 196 = −196 and y = −196 − 10 = −206.
  const ending = tryLevel({
    kind: GameTypeDef.ReasonableDrive,
    folder: 'reasonableDrive',
    level: () => reasonableDriveLevel({ cars }),
    solution: order.map((i) => standOf(cars[i])).map(({ x, y }) => ({ tap: [x, y], at: 0 })),
    seconds: 5,
    watch: () => {
      const all = stage.root.all(RDCar);
      for (const a of all) for (const b of all) if (a !== b) nearest = Math.min(nearest, distance(a.node, b.node));
    },
  });
  expect(ending.win).toBe(win);
  // This holds for the lost games too.
  expect(nearest).toBeGreaterThan(80);
});
