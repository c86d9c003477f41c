import { ownSound } from '../../../art/sound/sounds';
import { gameBundle } from '../../../kits/gameBundle';
import { peekabooLevel, peekabooTip, peekabooWords } from './level';
import levels from './levels.json';
import { texts } from './texts';

/** Pose the animals so that they fit into the shadows. */
export default gameBundle({
  folder: 'peekaboo',
  levels,
  level: peekabooLevel,
  words: peekabooWords,
  tips: peekabooTip,
  texts,
  res: { sound: [ownSound('pose', 'xuanzhong'), ownSound('hidden', 'ba', 3), ownSound('coming', 'pengzhuang', -7)] },
});
