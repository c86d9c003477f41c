import { ownSound } from '../../../art/sound/sounds';
import { gameBundle } from '../../../kits/gameBundle';
import { funnyShotLevel } from './level';
import levels from './levels.json';

/** Move the boards so that the shots fill the cup. */
export default gameBundle({
  folder: 'funnyShot',
  levels,
  level: funnyShotLevel,
  tips: true,
  res: { sound: [ownSound('落空', 'sink', 9)] },
});
