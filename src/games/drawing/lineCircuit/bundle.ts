import { gameBundle } from '../../../kits/gameBundle';
import { lineCircuitLevel } from './level';
import levels from './levels.json';

/** Wire each battery to the bulb of its colour; the currents must not meet. */
export default gameBundle({
  folder: 'lineCircuit',
  levels,
  level: lineCircuitLevel,
  tips: true,
  texts: () => ({ successTip: '电路接通，灯全亮啦！', gameTip: '连接颜色相同的两端，\n线不要交叉，可以绕远路。' }),
});
