import { gameBundle } from '../../../kits/gameBundle';
import { lensTip, lensWords } from '../common/lens/help';
import { perspectLevel } from './level';
import levels from './levels.json';
import { texts } from './texts';

/** Find what is hidden with a lens that sees through things. */
export default gameBundle({
  folder: 'perspectChallenge',
  levels,
  level: perspectLevel,
  tips: lensTip,
  texts,
  words: lensWords,
});
