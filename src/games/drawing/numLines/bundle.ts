import { gameBundle } from '../../../kits/gameBundle';
import { numLinesLevel, tips, words } from './level';
import levels from './levels.json';
import { texts } from './texts';

export default gameBundle({
  folder: 'numLines',
  levels,
  level: numLinesLevel,
  texts,
  tips,
  words,
  res: { sound: ['xuanzhong', 'fangxia', 'dui', 'shengli'] },
});
