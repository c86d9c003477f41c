/*
 * Joins the stored levels with their builder, tips, texts and replay words into one bundle.
 */
import { ownSound } from '../../../art/sound/sounds';
import { gameBundle, type Solved } from '../../../kits/gameBundle';
import type { Direction } from '../../../kits/grids/cells';
import { swipesTip } from '../../../kits/tips/swipesTip';
import { type PainterLevel, painterLevel, words } from './level';
import levels from './levels.json';

/** Swipe the brush until the whole floor is painted. */
export default gameBundle({
  folder: 'painter',
  levels,
  level: painterLevel,
  // Stored moves are capitalised while a Direction is lower case, so "Left" becomes "left". A
  // level without a solution passes on an empty list instead of failing.
  tips: (level, { solution = [] }: PainterLevel & Solved) =>
    swipesTip(
      level,
      solution.map((move) => String(move).toLowerCase() as Direction),
    ),
  texts: () => ({
    gameTip: '撞到东西才会停，步数内刷满地砖。',
    successTip: ['刷得真漂亮！', '一个角落也没漏！', '金牌刷匠就是你！'],
  }),
  words,
  res: { sound: [ownSound('刷', '扔绳子', -2)] },
});
