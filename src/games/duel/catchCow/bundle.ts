import { gameBundle } from '../../../kits/gameBundle';
import { catchCowLevel } from './level';
import levels from './levels.json';
import { texts } from './texts';

/** Throw the lasso at the right moment. */
export default gameBundle({
  folder: 'catchCow',
  levels,
  texts,
  level: catchCowLevel,
});
