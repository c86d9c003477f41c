import { gameBundle } from '../../../kits/gameBundle';
import { pigRoot, pigStage, pigWords } from './level';
import levels from './levels.json';

/** Let each pig eat the cabbages of its colour. */
export default gameBundle({
  folder: 'pigArchCabbage',
  levels,
  level: pigStage,
  root: pigRoot,
  words: pigWords,
});
