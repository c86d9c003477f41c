import { ownSound } from '../../../art/sound/sounds';
import { gameBundle } from '../../../kits/gameBundle';
import { nailRoot, nailStage, nailTip } from './level';
import levels from './levels.json';

/** Slide the screws out of the board in the right order. */
export default gameBundle({
  folder: 'putOutNail',
  levels,
  level: nailStage,
  root: nailRoot,
  tips: nailTip,
  res: { sound: [ownSound('tick', '麻将', -5, -6)] },
});
