import { gameBundle } from '../../../kits/gameBundle';
import { animalsRoot, animalsStage, animalsWords } from './level';
import levels from './levels.json';

/** Let the animals run out before the bomb goes off. */
export default gameBundle({
  folder: 'rescueAnimals',
  levels,
  level: animalsStage,
  root: animalsRoot,
  words: animalsWords,
});
