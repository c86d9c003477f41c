import { ownSound } from '../../../art/sound/sounds';
import { gameBundle } from '../../../kits/gameBundle';
import { fireFightBot } from './bot';
import { fireFightLevel } from './level';
import levels from './levels.json';
import { texts } from './texts';

/** Hold to fire, and push the plank over to the other side. */
export default gameBundle({
  folder: 'fireFight',
  levels,
  level: fireFightLevel,
  texts,
  bot: fireFightBot,
  res: {
    sound: [ownSound('过门', 'xiaochu', 2), ownSound('吞球', 'xiaochu', -9)],
  },
});
