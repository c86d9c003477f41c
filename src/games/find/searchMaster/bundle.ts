import { gameBundle } from '../../../kits/gameBundle';
import { lensTip, lensWords } from '../common/lens/help';
import { searchLevel } from './level';
import levels from './levels.json';
import { texts } from './texts';

/** Find things in the dark by their shapes. */
export default gameBundle({
  folder: 'searchMaster',
  levels,
  level: searchLevel,
  texts,
  tips: lensTip,
  words: lensWords,
});
