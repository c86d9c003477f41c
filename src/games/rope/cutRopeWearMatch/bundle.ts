import { gameBundle } from '../../../kits/gameBundle';
import { wearLevel } from './level';
import levels from './levels.json';
import { texts } from './texts';

export default gameBundle({
  folder: 'cutRopeWearMatch',
  levels,
  level: wearLevel,
  texts,
  tips: true,
  res: { sound: ['qiege', 'dui', 'cuowu', 'bianshen'] },
});
