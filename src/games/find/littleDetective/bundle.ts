import { gameBundle } from '../../../kits/gameBundle';
import { littleDetectiveLevel } from './level';
import levels from './levels.json';
import { texts } from './texts';
import { detectiveWords } from './words';

/** Search the scene for clues and solve the case. */
export default gameBundle({
  folder: 'littleDetective',
  levels,
  level: littleDetectiveLevel,
  texts,
  words: detectiveWords,
});
