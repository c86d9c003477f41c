import { gameBundle } from '../../../kits/gameBundle';
import { pigLevel, pigTip, pigWords } from './level';
import levels from './levels.json';
import { texts } from './texts';

/** Place the fences that keep the butcher from the pig. */
export default gameBundle({
  folder: 'saveNewYearPig',
  levels,
  level: pigLevel,
  texts,
  tips: pigTip,
  words: pigWords,
});
