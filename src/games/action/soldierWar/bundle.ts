import { gameBundle } from '../../../kits/gameBundle';
import { soldierWarLevel } from './level';
import levels from './levels.json';
import { texts } from './texts';

/** Draw the hero's way; he beats only those who are weaker. */
export default gameBundle({
  folder: 'soldierWar',
  levels,
  level: soldierWarLevel,
  tips: true,
  texts,
});
