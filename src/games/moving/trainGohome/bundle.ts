import { gameBundle } from '../../../kits/gameBundle';
import { trainLevel } from './level';
import levels from './levels.json';

const praise = ['有点东西！', '堪称奇迹！', '无人能及！', '有点东西！', '干得漂亮！'];

/** Lay the rails, and bring every train home. */
export default gameBundle({
  folder: 'trainGohome',
  levels,
  level: trainLevel,
  texts: (level) => ({ successTip: praise[level - 1] }),
  tips: true,
});
