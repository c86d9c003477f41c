import { ownSound } from '../../../art/sound/sounds';
import { gameBundle } from '../../../kits/gameBundle';
import { digitalMergerLevel, slideWords, walkedRes, wayTip } from './level';
import levels from './levels.json';
import { texts } from './texts';

/** Eat grass, grow strong, and beat the wolves. */
export default gameBundle({
  folder: 'digitalMerger',
  levels,
  level: digitalMergerLevel,
  tips: wayTip,
  texts,
  res: { ...walkedRes, sound: [ownSound('滑动', 'fangxia')] },
  words: slideWords,
});
