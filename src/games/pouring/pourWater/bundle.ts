import { gameBundle } from '../../../kits/gameBundle';
import { pourWaterRoot, pourWaterStage, pourWords } from './level';
import levels from './levels.json';

/** Pour the water until each glass holds one colour. */
export default gameBundle({
  folder: 'pourWater',
  levels,
  level: pourWaterStage,
  root: pourWaterRoot,
  words: pourWords,
});
