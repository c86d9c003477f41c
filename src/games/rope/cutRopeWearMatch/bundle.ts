import { gameBundle } from '../../../kits/gameBundle';
import { ropeWords, wearLevel } from './level';
import levels from './levels.json';
import { texts } from './texts';
import { wearTip } from './tip';

/** Cut the ropes of the clothes that are asked for. */
export default gameBundle({
  folder: 'cutRopeWearMatch',
  levels,
  level: wearLevel,
  texts,
  tips: wearTip,
  words: ropeWords,
});
