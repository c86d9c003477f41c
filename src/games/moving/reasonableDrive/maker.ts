/*
 * Packs 150 random jams from a fixed seed and keeps the one with the longest chain of cars that
 * wait for each other.
 */
import { seeded } from '../../../engine';
import { Dice } from '../../../kits/makers/Dice';
import { leavingRounds, longestChainOf, packBackwards } from '../../../kits/makers/leaveFirst';
import type { Solution } from '../../../kits/replay/solution';
import type { ReasonableDriveLevel } from './level';
import { behind, type Car, columns, isInTown, rows, standOf, traffic } from './streets';

export function make(): Record<string, ReasonableDriveLevel & { idea: string; solution: Solution }> {
  const dice = new Dice(seeded(102));
  const draft = (): Car => {
    const car: Car = {
      ahead: [dice.between(0, columns - 1, 1), dice.between(0, rows - 1, 1)],
      heading: dice.between(0, 3, 1),
      turn: dice.between(-1, 1, 1),
    };
    // Drawn again until the place where the car stands, behind its junction, lies in town.
    return isInTown(behind(car)) ? car : draft();
  };
  const jams = Array.from({ length: 150 }, () => packBackwards(traffic, draft, 24, 12));
  // Flattened round by round, the list is an order of leaving, so the solution can tap the cars as
  // they come.
  const cars = leavingRounds(traffic, longestChainOf(traffic, jams)).flat();
  const solution: Solution = cars.map(standOf).map(({ x, y }) => ({ tap: [x, y] }));
  return { 85001: { idea: 'who has a free way after the turn', cars, solution } };
}
