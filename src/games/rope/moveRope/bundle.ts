import { gameBundle } from '../../../kits/gameBundle';
import { moveRopeLevel } from './level';
import levels from './levels.json';
import { texts } from './texts';
import { moveRopeTip } from './tip';

/** Move the ropes, and meet the weak enemies first. */
export default gameBundle({
  folder: 'moveRope',
  levels,
  level: moveRopeLevel,
  tips: moveRopeTip,
  texts,
});
