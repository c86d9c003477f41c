import { gameBundle } from '../../../kits/gameBundle';
import { littleDetectiveLevel } from './level';
import levels from './levels.json';
import { texts } from './texts';
import { detectiveWords } from './words';

export default gameBundle({
  folder: 'littleDetective',
  levels,
  level: littleDetectiveLevel,
  texts,
  words: detectiveWords,
  res: { sound: ['click'] },
});
