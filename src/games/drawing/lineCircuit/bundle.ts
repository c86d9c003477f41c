/*
 * Joins the stored levels, the scene builder, the tips and the words into one game bundle.
 */
import { gameBundle, type Solved } from '../../../kits/gameBundle';
import { colouredTip } from '../../../kits/tips/tipPicture';
import { pointOf } from '../common/joining/lattice';
import { wireTones } from './art';
import { type LineCircuitLevel, lineCircuitLevel } from './level';
import levels from './levels.json';

/** Wire each battery to the bulb of its colour; the currents must not meet. */
export default gameBundle({
  folder: 'lineCircuit',
  levels,
  level: lineCircuitLevel,
  // Both ends of a pair go into the tip with the colour of their wire, taken from the pair's place
  // in the list. A level without a solution gets an empty one.
  tips: (level, { pairs, solution = [] }: LineCircuitLevel & Solved) =>
    colouredTip(
      level,
      solution,
      pairs.flatMap((ends, wire) => ends.map((end) => ({ ...pointOf(end), colour: wireTones[wire] }))),
    ),
  texts: () => ({
    successTip: ['电路接通，灯全亮啦！', '一盏也没落下！', '亮堂堂的，真漂亮！', '小电工真能干！'],
    gameTip: '连接颜色相同的两端，\n线不要交叉，可以绕远路。',
  }),
});
