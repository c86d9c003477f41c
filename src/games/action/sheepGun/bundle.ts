import { ownSound } from '../../../art/sound/sounds';
import { gameBundle } from '../../../kits/gameBundle';
import type { Board } from '../common/oneShot/board';
import { oneShotLevel } from '../common/oneShot/level';
import { shotSounds } from '../common/oneShot/theme';
import type { ThemeName } from './course';
import levels from './levels.json';
import { texts } from './texts';
import { themes } from './themes';

export default gameBundle({
  folder: 'sheepGun',
  levels,
  level: (board: Board) => oneShotLevel(board, themes[board.theme as ThemeName]),
  tips: true,
  texts,
  res: { sound: [...shotSounds, ownSound('kataershibai', 'shibai', -3)] },
});
