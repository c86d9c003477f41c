import { ownSound } from '../../../art/sound/sounds';
import { gameBundle } from '../../../kits/gameBundle';
import { ringLevel, ringWords } from './level';
import levels from './levels.json';
import { texts } from './texts';
import { ringTipPicture } from './tip';

/** Turn the rings until their gaps let go. */
export default gameBundle({
  folder: 'ringRemoval',
  levels,
  level: ringLevel,
  texts,
  tips: ringTipPicture,
  res: { sound: [ownSound('tick', '麻将', -3, -6)] },
  words: ringWords,
});
