import { gameBundle } from '../../../kits/gameBundle';
import { shiftGridLevel, shiftGridWords } from './level';
import levels from './levels.json';

/** Walk over every cell in one go. */
export default gameBundle({
  folder: 'brainHoleShiftGrid',
  levels,
  level: shiftGridLevel,
  texts: () => ({ successTip: ['你可真是个天才！', '一格也没落下！', '这条路走得真妙！'] }),
  tips: true,
  words: shiftGridWords,
});
