import { gameBundle } from '../../../kits/gameBundle';
import { pavingLevel } from '../common/paving/level';
import levels from './levels.json';
import { texts } from './texts';

/** Cut earth to pave the way of a ball. */
export default gameBundle({
  folder: 'pavingShot',
  levels,
  level: pavingLevel,
  texts,
  tips: true,
  tune: 'bgm2',
});
