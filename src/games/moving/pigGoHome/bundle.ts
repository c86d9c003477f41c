import { gameBundle } from '../../../kits/gameBundle';
import { effects, pigGoHomeLevel, pigTip, pigWords } from './level';
import levels from './levels.json';
import { texts } from './texts';

/** Send the pigs into the pen in the right order. */
export default gameBundle({
  folder: 'pigGoHome',
  levels,
  level: pigGoHomeLevel,
  tips: pigTip,
  words: pigWords,
  texts,
  res: { prefab: effects },
});
