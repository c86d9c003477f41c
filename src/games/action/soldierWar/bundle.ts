import { gameBundle } from '../../../kits/gameBundle';
import { stepsPicture } from '../../../kits/tips/tipPicture';
import { soldierWarLevel } from './level';
import levels from './levels.json';
import { texts } from './texts';
import { waysOf } from './things';

/** Lead the finger from camp to camp, round everyone who is still too strong for the hero. */
export default gameBundle({
  folder: 'soldierWar',
  levels,
  level: soldierWarLevel,
  // The finger may rest in each camp, so what is behind it can fade.
  tips: (level, data) =>
    stepsPicture(
      level,
      waysOf(data).map((way) => ({ ways: [way], taps: 0 })),
    ),
  texts,
});
