import { ownSound } from '../../../art/sound/sounds';
import { gameBundle } from '../../../kits/gameBundle';
import type { Board } from '../common/oneShot/board';
import { oneShotLevel } from '../common/oneShot/level';
import { bounceSounds } from '../common/oneShot/shows';
import { shotTip } from '../common/oneShot/tip';
import type { ThemeName } from './course';
import levels from './levels.json';
import { texts } from './texts';
import { themeOf } from './themes';

/** One shot that bounces off the walls to its target. */
export default gameBundle({
  folder: 'sheepGun',
  levels,
  // The hour changes every other level.
  level: (board: Board, number) => oneShotLevel(board, themeOf(board.theme as ThemeName, Math.floor(number / 2))),
  tips: shotTip,
  texts,
  res: { sound: [...bounceSounds, ownSound('kataershibai', 'shibai', -3)] },
});
