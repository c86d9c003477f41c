import { gameBundle } from '../../../kits/gameBundle';
import { pigLevel, pigTip, pigWords } from './level';
import levels from './levels.json';
import { texts } from './texts';

export default gameBundle({
  folder: 'saveNewYearPig',
  levels,
  level: pigLevel,
  texts,
  tips: pigTip,
  words: pigWords,
  res: { sound: ['shengli'] },
});
