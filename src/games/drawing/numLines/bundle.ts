import { gameBundle } from '../../../kits/gameBundle';
import { numLinesLevel, tips, words } from './level';
import levels from './levels.json';
import { texts } from './texts';

/** Lay sums on the roads until each house has its number. */
export default gameBundle({
  folder: 'numLines',
  levels,
  level: numLinesLevel,
  texts,
  tips,
  words,
});
