/*
 * Hands the kit what it needs to run the line game, with tips worked out from a level's walkers
 * and solution.
 */
import { explosion } from '../../../art/figures/effects';
import { component, Figure, node, prefab } from '../../../engine';
import { gameBundle, type Solved } from '../../../kits/gameBundle';
import { colouredTip } from '../../../kits/tips/tipPicture';
import { animals } from './art';
import { type LineHomeLevel, lineHomeLevel } from './level';
import levels from './levels.json';
import { texts } from './texts';

/** Draw the animals' ways home; they must not meet. */
export default gameBundle({
  folder: 'lineHome',
  levels,
  level: lineHomeLevel,
  // A level without a solution counts as having an empty one. The colour passed on is the tone's
  // name, such as 'orange' for the cat.
  tips: (level, { walkers, solution = [] }: LineHomeLevel & Solved) =>
    colouredTip(
      level,
      solution,
      walkers.map(({ who, at: [x, y] }) => ({ x, y, colour: animals[who].colour })),
    ),
  texts,
  res: {
    prefab: { 'prefab/Boom': prefab('Boom', () => node('Boom', {}, [component(Figure, { data: explosion })])) },
  },
});
