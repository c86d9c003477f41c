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
  res: { sound: ['kaipao', 'tan', 'xuanzhong', 'jinqiu', '破裂', 'xiaoshi', ownSound('落空', 'sink', 9)] },
});
