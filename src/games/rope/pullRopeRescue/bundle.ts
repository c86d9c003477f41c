import { gameBundle } from '../../../kits/gameBundle';
import { pullRopeLevel } from './level';
import levels from './levels.json';
import { texts } from './texts';

/** Pull ropes that keep the beasts away. */
export default gameBundle({
  folder: 'pullRopeRescue',
  levels,
  level: pullRopeLevel,
  tips: true,
  texts,
});
