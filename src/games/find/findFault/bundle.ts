import { music } from '../../../art/music';
import { gameBundle } from '../../../kits/gameBundle';
import { findFaultLevel } from './level';
import levels from './levels.json';
import { roleWords } from './roles/level';

export default gameBundle({
  folder: 'findFault',
  levels,
  level: findFaultLevel,
  tips: true,
  words: roleWords,
  res: { sound: ['dui', 'cuo', 'tanchutishi'] },
  more: { sound: { 'findFault/res/sound/kongbubgm': music('dread', 'findFault') } },
});
