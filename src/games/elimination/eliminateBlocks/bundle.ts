/*
 * Bundles the game's stages, root, texts, tip and replay words for the shared game kit.
 */
import { gameBundle } from '../../../kits/gameBundle';
import type { Direction } from '../../../kits/grids/cells';
import { swipesTip } from '../../../kits/tips/swipesTip';
import { blocksRoot, blocksStage, blocksWords } from './level';
import levels from './levels.json';
import { texts } from './texts';

/** Slide the blocks into the edge of their colour. */
export default gameBundle({
  folder: 'eliminateBlocks',
  levels,
  level: blocksStage,
  // A level without a solution passes an empty list of moves to the tip.
  tips: (level, { solution = [] }) => swipesTip(level, solution as Direction[]),
  root: blocksRoot,
  texts,
  words: blocksWords,
});
