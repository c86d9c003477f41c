/*
 * Hands levels, builder and texts to gameBundle; the texts go in as a function, not as a ready
 * object.
 */
import { gameBundle } from '../../../kits/gameBundle';
import { reachTheTopLevel } from './level';
import levels from './levels.json';

/** Jump in time, floor by floor. */
export default gameBundle({
  folder: 'reachTheTop',
  levels,
  level: reachTheTopLevel,
  texts: () => ({
    successTip: ['绝世高手！', '跳得正是时候！', '一层一层，登顶啦！'],
    gameTip: '点击屏幕控制角色向上跳起，注意点击时机。',
    gameAnswer: '盯住方块前面的箭头：\n箭头碰到脚，就起跳。',
  }),
});
