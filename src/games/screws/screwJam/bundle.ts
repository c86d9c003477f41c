import { gameBundle } from '../../../kits/gameBundle';
import { jamRoot, jamStage, jamWords } from './level';
import levels from './levels.json';

/** Put the screws into the box of their colour, and free the plates. */
export default gameBundle({
  folder: 'screwJam',
  levels,
  level: jamStage,
  root: jamRoot,
  words: jamWords,
});
