import { gameBundle } from '../../../kits/gameBundle';
import { pavingLevel } from '../common/paving/level';
import levels from './levels.json';

/** Cut the earth above a gap so that it falls in and fills it. */
export default gameBundle({
  folder: 'cutPaving',
  levels,
  level: pavingLevel,
  tips: true,
  res: { sound: ['bgm2'] },
});
