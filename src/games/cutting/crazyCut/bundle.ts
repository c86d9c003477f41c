import { gameBundle } from '../../../kits/gameBundle';
import { beltRoot, beltStage } from './level';
import levels from './levels.json';
import { chopper } from './player';

/** Chop the food on the belt, and spare the knife. */
export default gameBundle({
  folder: 'crazyCut',
  levels,
  level: beltStage,
  root: beltRoot,
  bot: chopper,
  texts: () => ({
    successTip: '刀工了得！',
    gameTip: '食物到了刀下再按住，快到头就松手。',
    gameTip2: '短的食物点一下就好，别贪刀。',
  }),
});
