import { gameBundle } from '../../../kits/gameBundle';
import { labyrinthLevel, mazeTip } from './level';
import levels from './levels.json';
import { texts } from './texts';

/** Reach through the maze for the treasure. */
export default gameBundle({
  folder: 'labyrinthTreasure',
  levels,
  level: labyrinthLevel,
  tips: mazeTip,
  texts,
});
