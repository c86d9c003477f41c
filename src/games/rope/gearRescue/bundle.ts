import { gameBundle } from '../../../kits/gameBundle';
import { gearLevel } from './level';
import levels from './levels.json';
import { texts } from './texts';
import { gearTip } from './tip';
import { gearWords } from './words';

/** Hook up the gears, and free the one who is caught. */
export default gameBundle({
  folder: 'gearRescue',
  levels,
  level: gearLevel,
  tips: gearTip,
  texts,
  words: gearWords,
});
