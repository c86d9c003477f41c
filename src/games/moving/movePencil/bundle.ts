import { gameBundle } from '../../../kits/gameBundle';
import { penWords } from '../../../kits/pens/penBoard';
import { penSounds } from '../../../kits/pens/sounds';
import { pencilRoot, pencilStage, pencilTip } from './level';
import levels from './levels.json';

/** Take the pencils away, the uppermost first. */
export default gameBundle({
  folder: 'movePencil',
  levels,
  level: pencilStage,
  root: pencilRoot,
  tips: pencilTip,
  words: penWords,
  res: { sound: penSounds },
});
