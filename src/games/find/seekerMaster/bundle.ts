import { gameBundle } from '../../../kits/gameBundle';
import { namedLevel } from '../common/faults/sceneLevel';
import { faultTip } from '../common/faults/tip';
import levels from './levels.json';
import { texts } from './texts';

/** Read the question, and tap all that it means. */
export default gameBundle({
  folder: 'seekerMaster',
  levels,
  level: namedLevel,
  texts,
  tips: faultTip,
});
