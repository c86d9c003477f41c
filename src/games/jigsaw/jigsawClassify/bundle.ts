import { gameBundle } from '../../../kits/gameBundle';
import { answerTip, tableWords } from '../common/table/Table';
import { jigsawClassifyLevel } from './level';
import levels from './levels.json';
import { texts } from './texts';

/** Move the pieces until each box holds one colour. */
export default gameBundle({
  folder: 'jigsawClassify',
  levels,
  level: jigsawClassifyLevel,
  texts,
  tips: answerTip,
  words: tableWords,
});
