import { gameBundle } from '../../../kits/gameBundle';
import { yardMusic } from './DogHeadEscapeRootLogic';
import { dogRoot, dogStage, dogWords } from './level';
import levels from './levels.json';

/** Turn the long dogs, and let them run out. */
export default gameBundle({
  folder: 'dogHeadEscape',
  levels,
  level: dogStage,
  root: dogRoot,
  words: dogWords,
  tune: yardMusic,
});
