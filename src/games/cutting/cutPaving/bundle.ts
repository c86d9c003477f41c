import { gameBundle } from '../../../kits/gameBundle';
import { pavingLevel } from '../common/paving/level';
import levels from './levels.json';

export default gameBundle({
  folder: 'cutPaving',
  levels,
  level: pavingLevel,
  res: { sound: ['bgm2', 'qiege', 'shengli', 'shengli2', 'pengzhuang', 'sink', 'tiqiu'] },
});
