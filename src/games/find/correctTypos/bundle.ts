import { gameBundle } from '../../../kits/gameBundle';
import { diaryLevel } from '../common/faults/diaryLevel';
import levels from './levels.json';

export default gameBundle({
  folder: 'correctTypos',
  levels,
  level: diaryLevel,
  tips: true,
  res: { sound: ['dui', 'cuo'] },
});
