import { gameBundle } from '../../../kits/gameBundle';
import { namedLevel } from '../common/faults/sceneLevel';
import levels from './levels.json';

export default gameBundle({
  folder: 'seekerMaster',
  levels,
  level: namedLevel,
  tips: true,
  res: { sound: ['dui', 'cuo'] },
});
