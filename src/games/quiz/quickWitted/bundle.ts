import { gameBundle } from '../../../kits/gameBundle';
import { dropping } from './bot';
import { quickWittedLevel } from './level';
import { levels } from './levels';

/** Let down the ladders, and climb to the top. */
export default gameBundle({
  folder: 'quickWitted',
  levels,
  level: quickWittedLevel,
  texts: () => ({
    successTip: ['稳稳当当，步步高升！', '站得高，看得远！', '时机抓得真准！'],
    gameTip: '等梯子荡到正上方再点，\n可别把梯子搭歪了。',
  }),
  bot: dropping(0, 25),
});
