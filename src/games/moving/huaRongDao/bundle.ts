import { gameBundle } from '../../../kits/gameBundle';
import { huaRongDaoLevel, huaRongDaoTip, huaRongDaoWords } from './level';
import levels from './levels.json';

/** Slide the blocks until the large one can leave. */
export default gameBundle({
  folder: 'huaRongDao',
  levels,
  level: huaRongDaoLevel,
  tips: huaRongDaoTip,
  words: huaRongDaoWords,
});
