import { gameBundle } from '../../../kits/gameBundle';
import { funnyMoveLevel, funnyMoveWords } from './level';
import levels from './levels.json';
import { texts } from './texts';

/** One swipe moves all; bring each to the food that it likes. */
export default gameBundle({
  folder: 'funnyMove',
  levels,
  level: funnyMoveLevel,
  texts,
  words: funnyMoveWords,
  res: { sound: ['fangxia', 'cuowu'] },
});
