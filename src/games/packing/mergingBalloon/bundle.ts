import { gameBundle } from '../../../kits/gameBundle';
import { balloonBot, balloonRoot, balloonStage } from './level';
import levels from './levels.json';

const tip = '滑动方块，按照提示顺序从小到大合并同种方块，注意空间不够合成会失败。';

/** Pick the balloons by colour until all have gone. */
export default gameBundle({
  folder: 'mergingBalloon',
  levels,
  level: balloonStage,
  root: balloonRoot,
  texts: () => ({ gameTip: tip, gameTip2: tip }),
  bot: balloonBot,
});
