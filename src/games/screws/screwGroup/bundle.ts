import { gameBundle } from '../../../kits/gameBundle';
import { nutRoot, nutStage, nutWords } from './level';
import levels from './levels.json';

/** Sort the nuts until each post holds one colour. */
export default gameBundle({
  folder: 'screwGroup',
  levels,
  level: nutStage,
  root: nutRoot,
  words: nutWords,
});
