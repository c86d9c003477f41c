/*
 * Joins the saved levels, texts, tip and sounds into the game's bundle. Each board goes to the
 * shared one-shot level, and the court theme gives it this game's look.
 */
import { gameBundle } from '../../../kits/gameBundle';
import type { Board } from '../common/oneShot/board';
import { oneShotLevel } from '../common/oneShot/level';
import { bounceSounds } from '../common/oneShot/shows';
import { shotTip } from '../common/oneShot/tip';
import levels from './levels.json';
import { texts } from './texts';
import { court } from './theme';

/** One ball, over the walls into the basket. */
export default gameBundle({
  folder: 'funnyBallShoot',
  levels,
  level: (board: Board) => oneShotLevel(board, court),
  tips: shotTip,
  texts,
  res: { sound: bounceSounds },
});
