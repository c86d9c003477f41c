import { gameBundle } from '../../../kits/gameBundle';
import { countingBot } from '../common/counting/bot';
import { challengeRoot, challengeStage } from './level';
import levels from './levels.json';
import { texts } from './texts';

/** Beat the robot at small games of taking turns. */
export default gameBundle({
  folder: 'aIChallenge',
  levels,
  texts,
  level: challengeStage,
  root: challengeRoot,
  bot: countingBot,
});
