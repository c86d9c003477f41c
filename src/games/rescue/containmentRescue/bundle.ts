import { gameBundle } from '../../../kits/gameBundle';
import { containmentLevel, containmentTip, containmentWords } from './level';
import levels from './levels.json';
import { texts } from './texts';

/** Drive in the stakes that part hunters from prey. */
export default gameBundle({
  folder: 'containmentRescue',
  levels,
  level: containmentLevel,
  texts,
  tips: containmentTip,
  words: containmentWords,
});
