import { ownSound } from '../../../art/sound/sounds';
import { gameBundle } from '../../../kits/gameBundle';
import { stackWords } from '../../../kits/timedStacks/stage';
import { bulbRoot, bulbStage } from './level';
import levels from './levels.json';

/** Sort the batteries until every bulb is lit. */
export default gameBundle({
  folder: 'lightBulb',
  levels,
  level: bulbStage,
  root: bulbRoot,
  res: { sound: [ownSound('亮灯', '成功', 4)] },
  words: stackWords,
});
