import { gameBundle } from '../../../kits/gameBundle';
import { shiftGridLevel, shiftGridWords } from './level';
import levels from './levels.json';
import { texts } from './texts';

/** Walk over every cell in one go. */
export default gameBundle({
  folder: 'brainHoleShiftGrid',
  levels,
  level: shiftGridLevel,
  texts,
  tips: true,
  words: shiftGridWords,
});
