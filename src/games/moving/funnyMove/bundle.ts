import { gameBundle } from '../../../kits/gameBundle';
import type { Direction } from '../../../kits/grids/cells';
import { swipesTip } from '../../../kits/tips/swipesTip';
import { funnyMoveLevel, funnyMoveWords } from './level';
import levels from './levels.json';
import { texts } from './texts';

/** One swipe moves all; bring each to the food that it likes. */
export default gameBundle({
  folder: 'funnyMove',
  levels,
  level: funnyMoveLevel,
  tips: (level, { solution = [] }) => swipesTip(level, solution as Direction[]),
  texts,
  words: funnyMoveWords,
});
