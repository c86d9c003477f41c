import { gameBundle } from '../../../kits/gameBundle';
import { moveRopeLevel } from './level';
import levels from './levels.json';
import { texts } from './texts';

export default gameBundle({
  folder: 'moveRope',
  levels,
  level: moveRopeLevel,
  texts,
  res: { sound: ['xuanzhong', 'fangxia', 'xiaowan', '战斗'] },
});
