/*
 * Gathers what makes up the game: its boards, the builders of stage and root, sounds, words and
 * tips.
 */
import { gameBundle } from '../../../kits/gameBundle';
import { mergeSounds } from '../../../kits/slideMerge/MergeShow';
import { slideTip } from '../../../kits/slideMerge/slideTip';
import { slideWords } from '../../../kits/slideMerge/stage';
import { closeUp } from '../../../kits/tips/tipPicture';
import { blocksRoot, blocksStage } from './level';
import levels from './levels.json';

/** Swipe to merge blocks up to the last of their kind. */
export default gameBundle({
  folder: 'blocks',
  levels,
  level: blocksStage,
  // The close-up is framed on the child named board, so the stage must have one.
  tips: (level, data) => closeUp(slideTip(level, data), level, level.child('board')!),
  root: blocksRoot,
  res: { sound: mergeSounds },
  words: slideWords,
});
