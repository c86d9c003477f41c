import { gameBundle } from '../../../kits/gameBundle';
import { stackWords } from '../../../kits/timedStacks/stage';
import { carRoot, carStage } from './level';
import levels from './levels.json';

/** Drive the cars from lane to lane until each lane has one colour. */
export default gameBundle({
  folder: 'carSort',
  levels,
  level: carStage,
  root: carRoot,
  words: stackWords,
});
