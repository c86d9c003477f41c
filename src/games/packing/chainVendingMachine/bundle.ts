import { ownSound } from '../../../art/sound/sounds';
import { gameBundle } from '../../../kits/gameBundle';
import { stackWords } from '../../../kits/timedStacks/stage';
import { vendingRoot, vendingStage } from './level';
import levels from './levels.json';

/** Sort the goods until each column sells one kind. */
export default gameBundle({
  folder: 'chainVendingMachine',
  levels,
  level: vendingStage,
  root: vendingRoot,
  res: { sound: [ownSound('成功', '柜台收钱')] },
  words: stackWords,
});
