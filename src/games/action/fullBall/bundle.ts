import { ownSound } from '../../../art/sound/sounds';
import { gameBundle } from '../../../kits/gameBundle';
import { fullBallRoot, fullBallStage } from './level';
import levels from './levels.json';

/** Pour a heap into a jar; nothing may fall beside it or stand over its rim. */
export default gameBundle({
  folder: 'ball',
  levels,
  level: fullBallStage,
  root: fullBallRoot,
  res: { sound: [ownSound('qing', 'fangxia', 7), ownSound('zhong', 'fangxia', -8)] },
});
