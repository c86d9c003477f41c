import { gameBundle } from '../../../kits/gameBundle';
import { pieceSounds } from '../common/pieces/board';
import { answerTip, tableWords } from '../common/table/Table';
import { piecingShapeLevel } from './level';
import levels from './levels.json';
import { texts } from './texts';

/** Fill the honeycomb with the coloured pieces. */
export default gameBundle({
  folder: 'piecingShape',
  levels,
  level: piecingShapeLevel,
  texts,
  tips: answerTip,
  words: tableWords,
  res: { sound: pieceSounds },
});
