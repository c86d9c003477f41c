import { ownSound } from '../../../art/sound/sounds';
import { gameBundle } from '../../../kits/gameBundle';
import { stackWords } from '../../../kits/timedStacks/stage';
import { macaronRoot, macaronStage } from './level';
import levels from './levels.json';

/** Sort the macarons until each box holds one kind. */
export default gameBundle({
  folder: 'packMacarons',
  levels,
  level: macaronStage,
  root: macaronRoot,
  res: { sound: [ownSound('装好', '柜台收钱', 3)] },
  words: stackWords,
});
