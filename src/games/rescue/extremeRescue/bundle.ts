import { gameBundle } from '../../../kits/gameBundle';
import { rescueLevel } from './level';
import levels from './levels.json';
import { texts } from './texts';

/** One line that protects for five seconds. */
export default gameBundle({
  folder: 'rescue',
  levels,
  level: rescueLevel,
  tips: true,
  texts,
});
