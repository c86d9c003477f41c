import { gameBundle } from '../../../kits/gameBundle';
import { answerTip, tableWords } from '../common/table/Table';
import { funnyJigsawPuzzleLevel } from './level';
import levels from './levels.json';
import { texts } from './texts';

/** Fill the board with all the pieces. */
export default gameBundle({
  folder: 'funnyJigsawPuzzle',
  levels,
  level: funnyJigsawPuzzleLevel,
  texts,
  tips: answerTip,
  words: tableWords,
});
