import { gameBundle } from '../../../kits/gameBundle';
import { classSortLevel, classSortWords } from './level';
import levels from './levels.json';

export default gameBundle({
  folder: 'classSort',
  levels,
  level: classSortLevel,
  res: { sound: ['naqi', 'fangxia', 'fang', 'xiaowan'] },
  words: classSortWords,
});
