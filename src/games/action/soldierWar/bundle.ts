import { gameBundle } from '../../../kits/gameBundle';
import { soldierWarLevel } from './level';
import levels from './levels.json';

export default gameBundle({
  folder: 'soldierWar',
  levels,
  level: soldierWarLevel,
  res: { sound: ['lianxian', 'xuanzhong', 'diaoxue', 'bianshen'] },
});
