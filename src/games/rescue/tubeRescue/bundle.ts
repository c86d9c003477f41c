import { gameBundle } from '../../../kits/gameBundle';
import { tubeRescueLevel, tubeTip, tubeWords } from './level';
import levels from './levels.json';
import { texts } from './texts';

/** Place the pipes, then let the water run. */
export default gameBundle({
  folder: 'tubeRescue',
  levels,
  level: tubeRescueLevel,
  texts,
  words: tubeWords,
  tips: tubeTip,
});
