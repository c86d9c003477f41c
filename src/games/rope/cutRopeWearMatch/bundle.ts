import { gameBundle } from '../../../kits/gameBundle';
import { wearLevel } from './level';
import levels from './levels.json';
import { texts } from './texts';

/** Cut the ropes of the clothes that are asked for. */
export default gameBundle({
  folder: 'cutRopeWearMatch',
  levels,
  level: wearLevel,
  texts,
  tips: true,
  res: { sound: ['qiege', 'dui', 'cuowu', 'bianshen'] },
});
