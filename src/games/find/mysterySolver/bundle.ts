import { gameBundle } from '../../../kits/gameBundle';
import { lensTip, lensWords } from '../common/lens/help';
import { mysteryLevel } from './level';
import levels from './levels.json';
import { texts } from './texts';

/** Find eight clues with a lens before the time is up. */
export default gameBundle({
  folder: 'mysterySolver',
  levels,
  level: mysteryLevel,
  texts,
  tips: lensTip,
  words: lensWords,
});
