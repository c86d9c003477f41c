import { gameBundle } from '../../../kits/gameBundle';
import { graphicChallengeLevel } from './level';
import levels from './levels.json';
import { texts } from './texts';
import { fenceTip } from './tip';

/** Close the fence, so that the wolf stays out. */
export default gameBundle({
  folder: 'graphicChallenge',
  levels,
  level: graphicChallengeLevel,
  tips: fenceTip,
  texts,
});
