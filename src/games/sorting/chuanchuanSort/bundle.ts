import { gameBundle } from '../../../kits/gameBundle';
import { stackWords } from '../../../kits/stackSort/stackBoard';
import { chuanchuanSortLevel } from './level';
import levels from './levels.json';

export default gameBundle({
  folder: 'chuanchuanSort',
  levels,
  level: chuanchuanSortLevel,
  res: { sound: ['naqi', 'fangxia', 'fang', 'xiaowan'] },
  words: stackWords,
});
