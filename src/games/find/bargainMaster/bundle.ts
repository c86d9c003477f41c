import { gameBundle } from '../../../kits/gameBundle';
import { lensTip, lensWords } from '../common/lens/help';
import { addNumNode, bargainLevel } from './level';
import levels from './levels.json';
import { texts } from './texts';

/** Find every flaw, and beat down the price. */
export default gameBundle({
  folder: 'bargainMaster',
  levels,
  level: bargainLevel,
  texts,
  tips: lensTip,
  words: lensWords,
  res: { prefab: { 'prefab/addNumNode': addNumNode } },
});
