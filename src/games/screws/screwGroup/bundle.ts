import { gameBundle } from '../../../kits/gameBundle';
import { nutRoot, nutStage, nutWords } from './level';
import levels from './levels.json';

/** Sort the nuts until each post holds one colour. */
export default gameBundle({
  folder: 'screwGroup',
  levels,
  level: nutStage,
  root: nutRoot,
  res: { sound: ['xuanzhong', 'fangxia', 'cuowu', 'xiaowan'] },
  words: nutWords,
});
