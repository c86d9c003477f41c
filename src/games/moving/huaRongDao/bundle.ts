import { gameBundle } from '../../../kits/gameBundle';
import { huaRongDaoLevel, huaRongDaoWords } from './level';
import levels from './levels.json';

/** Slide the blocks until the large one can leave. */
export default gameBundle({
  folder: 'huaRongDao',
  levels,
  level: huaRongDaoLevel,
  tips: true,
  words: huaRongDaoWords,
});
