import { gameBundle } from '../../../kits/gameBundle';
import { mergeSounds } from '../../../kits/slideMerge/MergeShow';
import { slideTip } from '../../../kits/slideMerge/slideTip';
import { slideWords } from '../../../kits/slideMerge/stage';
import { mathProblemLevel } from './level';
import levels from './levels.json';

/** Swipe the blocks so that like ones meet and merge. */
export default gameBundle({
  folder: 'mathProblem',
  levels,
  level: mathProblemLevel,
  tips: slideTip,
  res: { sound: mergeSounds },
  words: slideWords,
});
