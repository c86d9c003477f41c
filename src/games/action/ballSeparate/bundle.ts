import { gameBundle } from '../../../kits/gameBundle';
import { ballSeparateLevel } from './level';
import levels from './levels.json';
import { texts } from './texts';

/** Dig through the soil so that every ball rolls home. */
export default gameBundle({
  folder: 'ballSeparate',
  levels,
  level: ballSeparateLevel,
  texts,
  tips: 'lasting',
});
