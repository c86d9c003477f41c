import { gameBundle } from '../../../kits/gameBundle';
import { asWay, tipPicture } from '../../../kits/tips/tipPicture';
import { soldierWarLevel } from './level';
import levels from './levels.json';
import { texts } from './texts';
import { openingOf } from './things';

/** Lead the finger from camp to camp, round everyone who is still too strong for the hero. */
export default gameBundle({
  folder: 'soldierWar',
  levels,
  level: soldierWarLevel,
  tips: (level, data) => asWay(tipPicture(level, openingOf(data))),
  texts,
});
