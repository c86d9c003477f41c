import { gameBundle } from '../../../kits/gameBundle';
import { fullBallRoot, fullBallStage } from './level';
import levels from './levels.json';

export default gameBundle({
  folder: 'ball',
  levels,
  level: fullBallStage,
  root: fullBallRoot,
  res: { sound: ['fangxia', 'xiaochu'] },
});
