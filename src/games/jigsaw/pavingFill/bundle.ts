import { gameBundle } from '../../../kits/gameBundle';
import { answerTip, touchWords } from '../common/table/Table';
import { pavingFillLevel } from './level';
import levels from './levels.json';
import { texts } from './texts';

/** Draw each number out to a lawn of as many cells. */
export default gameBundle({
  folder: 'pavingFill',
  levels,
  level: pavingFillLevel,
  texts,
  tips: answerTip,
  words: touchWords(0),
});
