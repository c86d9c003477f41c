import { gameBundle } from '../../../kits/gameBundle';
import { effects, pigGoHomeLevel, pigWords } from './level';
import levels from './levels.json';
import { texts } from './texts';

/** Send the pigs into the pen in the right order. */
export default gameBundle({
  folder: 'pigGoHome',
  levels,
  level: pigGoHomeLevel,
  tips: true,
  words: pigWords,
  texts,
  res: { prefab: effects },
});
