import { gameBundle } from '../../../kits/gameBundle';
import { blocksRoot, blocksStage, blocksWords } from './level';
import levels from './levels.json';
import { texts } from './texts';

/** Slide the blocks into the edge of their colour. */
export default gameBundle({
  folder: 'eliminateBlocks',
  levels,
  level: blocksStage,
  root: blocksRoot,
  texts,
  words: blocksWords,
});
