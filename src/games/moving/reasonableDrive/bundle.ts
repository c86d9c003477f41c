import { gameBundle } from '../../../kits/gameBundle';
import { reasonableDriveLevel } from './level';
import levels from './levels.json';

export default gameBundle({
  folder: 'reasonableDrive',
  levels,
  level: reasonableDriveLevel,
  tips: true,
  res: { sound: ['click', 'pengzhuang', '卡车开走音效'] },
});
