import { gameBundle } from '../../../kits/gameBundle';
import { tangleSounds } from '../common/loops/tangleLevel';
import { untieLevel } from './level';
import levels from './levels.json';
import { texts } from './texts';

/** Untie the ropes, the uppermost first, and free the pig. */
export default gameBundle({
  folder: 'untieRopeRescue',
  levels,
  level: untieLevel,
  texts,
  res: { sound: tangleSounds },
});
