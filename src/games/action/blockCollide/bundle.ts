import { ownSound } from '../../../art/sound/sounds';
import { gameBundle } from '../../../kits/gameBundle';
import { blockCollideLevel } from './level';
import levels from './levels.json';
import { texts } from './texts';

/** Move the blocks until the friends touch. */
export default gameBundle({
  folder: 'blockCollide',
  levels,
  level: blockCollideLevel,
  tips: true,
  texts,
  res: {
    sound: [ownSound('铁球', 'baozha', 3)],
  },
});
