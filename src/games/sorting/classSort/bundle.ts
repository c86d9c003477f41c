import { gameBundle } from '../../../kits/gameBundle';
import { classSortLevel, classSortWords } from './level';
import levels from './levels.json';
import { texts } from './texts';

export default gameBundle({
  folder: 'classSort',
  levels,
  level: classSortLevel,
  texts,
  res: { sound: ['naqi', 'fangxia', 'fang', 'xiaowan', 'tan'] },
  words: classSortWords,
});
