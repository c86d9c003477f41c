import { gameBundle } from '../../../kits/gameBundle';
import { huaRongDaoLevel, huaRongDaoWords } from './level';
import levels from './levels.json';

export default gameBundle({
  folder: 'huaRongDao',
  levels,
  level: huaRongDaoLevel,
  words: huaRongDaoWords,
  res: { sound: ['fangxia', 'cuowu', '开门'] },
});
