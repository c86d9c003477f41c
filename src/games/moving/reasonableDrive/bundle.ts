import { gameBundle } from '../../../kits/gameBundle';
import { reasonableDriveLevel } from './level';
import levels from './levels.json';

/** Send the cars out of town along their arrows. */
export default gameBundle({
  folder: 'reasonableDrive',
  levels,
  level: reasonableDriveLevel,
  tips: true,
});
