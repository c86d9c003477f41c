import { gameBundle } from '../../../kits/gameBundle';
import { pavingLevel } from '../common/paving/level';
import levels from './levels.json';
import { texts } from './texts';

/** Cut the earth above a gap so that it falls in and fills it. */
export default gameBundle({
  folder: 'cutPaving',
  levels,
  level: pavingLevel,
  texts,
  tips: true,
  tune: 'bgm2',
});
