import { gameBundle } from '../../../kits/gameBundle';
import { countingBot } from '../common/counting/bot';
import { countingSounds } from '../common/counting/level';
import { challengeRoot, challengeStage } from './level';
import levels from './levels.json';

export default gameBundle({
  folder: 'aIChallenge',
  levels,
  level: challengeStage,
  root: challengeRoot,
  res: { sound: countingSounds },
  bot: countingBot,
});
