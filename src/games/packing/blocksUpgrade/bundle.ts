import { gameBundle } from '../../../kits/gameBundle';
import { mergeSounds } from '../../../kits/slideMerge/MergeShow';
import { slideWords } from '../../../kits/slideMerge/stage';
import { blocksRoot, blocksStage } from './level';
import levels from './levels.json';

/** Swipe to merge blocks up to the last of their kind. */
export default gameBundle({
  folder: 'blocks',
  levels,
  level: blocksStage,
  root: blocksRoot,
  res: { sound: mergeSounds },
  words: slideWords,
});
