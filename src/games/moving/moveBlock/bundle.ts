import { gameBundle } from '../../../kits/gameBundle';
import { moveBlockLevel } from './level';
import levels from './levels.json';
import { texts } from './texts';

/** Slide the pieces off as their tapes allow. */
export default gameBundle({
  folder: 'moveBlock',
  levels,
  level: moveBlockLevel,
  tips: true,
  texts,
});
