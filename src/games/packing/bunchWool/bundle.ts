import { ownSound } from '../../../art/sound/sounds';
import { gameBundle } from '../../../kits/gameBundle';
import { stackWords } from '../../../kits/timedStacks/stage';
import { woolRoot, woolStage } from './level';
import levels from './levels.json';

/** Sort the wool by colour. */
export default gameBundle({
  folder: 'bunchWool',
  levels,
  level: woolStage,
  root: woolRoot,
  res: { sound: [ownSound('缠线', 'fangxia', 4), ownSound('缠好', '柜台收钱', -5)] },
  words: stackWords,
});
