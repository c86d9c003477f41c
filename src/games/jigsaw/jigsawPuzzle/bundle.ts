import { gameBundle } from '../../../kits/gameBundle';
import { pieceSounds } from '../common/pieces/board';
import { answerTip, tableWords } from '../common/table/Table';
import { jigsawPuzzleLevel } from './level';
import levels from './levels.json';
import { texts } from './texts';

/** Put the picture together. */
export default gameBundle({
  folder: 'jigsawPuzzle',
  levels,
  level: jigsawPuzzleLevel,
  texts,
  tips: answerTip,
  words: tableWords,
  res: { sound: pieceSounds },
});
