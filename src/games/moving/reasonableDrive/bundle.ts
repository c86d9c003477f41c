import { gameBundle } from '../../../kits/gameBundle';
import { reasonableDriveLevel } from './level';
import levels from './levels.json';
import { firstCarsTip } from './tip';

export default gameBundle({
  folder: 'reasonableDrive',
  levels,
  level: reasonableDriveLevel,
  tips: firstCarsTip,
  res: { sound: ['click', 'pengzhuang', '卡车开走音效'] },
});
