import { gameBundle } from '../../../kits/gameBundle';
import { shiftGridLevel, shiftGridWords } from './level';
import levels from './levels.json';

/** Walk over every cell in one go. */
export default gameBundle({
  folder: 'brainHoleShiftGrid',
  levels,
  level: shiftGridLevel,
  tips: true,
  words: shiftGridWords,
});
