import { gameBundle } from '../../../kits/gameBundle';
import { funnyMoveLevel, funnyMoveWords } from './level';
import levels from './levels.json';
import { texts } from './texts';

export default gameBundle({
  folder: 'funnyMove',
  levels,
  level: funnyMoveLevel,
  texts,
  words: funnyMoveWords,
  res: { sound: ['fangxia', 'cuowu'] },
});
