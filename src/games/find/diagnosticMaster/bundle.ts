import { gameBundle } from '../../../kits/gameBundle';
import { lensTip, lensWords } from '../common/lens/help';
import { diagnosticLevel } from './level';
import levels from './levels.json';
import { texts } from './texts';

/** Find four causes, then name the illness. */
export default gameBundle({
  folder: 'diagnosticMaster',
  levels,
  level: diagnosticLevel,
  texts,
  tips: lensTip,
  words: lensWords,
});
