/*
 * Chooses the task line, the hint and the praise for a level from its scene, its clearing rule and
 * its number. The shared sentences are put together in wordsOf, and texts adds what depends on the
 * level number.
 */
import type { LevelWords } from '../../../core/catalogue/levelRecords';
import type { RescueLevel } from './things';

const lines = '交换相邻的方块，\n只有整横排同色才能消除。';
const columns = '交换相邻的方块，\n只有整竖列同色才能消除。';
const groups = '点击三个以上相连的同色方块，\n剩下的会落下并向右靠，\n别让任何一块落单。';
const loose = '先点一块消不掉的方块：\n它不会消失，悬空的却会落下。\n然后再点同色的一片。';
const runs = '滑动方块，三个以上同色\n连成一线就能消除。';

/**
 * The default branch is left with the heap scenes, the ones that have a clears field. A new scene
 * without that field needs its own case, or the default no longer type-checks.
 */
function wordsOf(data: RescueLevel): [task: string, gameTip: string] {
  switch (data.scene) {
    case 'press':
      return ['消除竖列，撑到时间结束', columns];
    case 'rise':
      return ['消除横排，撑到时间结束', lines];
    case 'beads':
      return ['点三颗同色珠子，快回家', '连点三颗同色的珠子就能消除，\n先消挡在最前面的。'];
    case 'quota':
      return ['消够三种颜色，甩掉大灰狼', `${runs}\n每消掉一个箱子就能跑远些。`];
    case 'plank':
      return ['挖空下面，让刺板掉下去', `${runs}\n先消最靠右的一列。`];
    case 'burrow':
      return ['消掉脚下的方块，躲进地洞', `${runs}\n只要消光中间一列。`];
    case 'shaft':
      return ['避开齿轮，挖到出口', `${runs}\n避开齿轮，从另一侧往下挖。`];
    default:
      if (data.clears === 'groups') return ['点掉同色方块，一块不留', data.settles ? loose : groups];
      return data.clears === 'lines' ? ['把每一横排换成同色', lines] : ['把每一竖列换成同色', columns];
  }
}

/**
 * The extra answer starts at bead level 33; otherwise the spread adds no key. Odd levels get the
 * first praise, even levels the second.
 */
export const texts: LevelWords<RescueLevel> = (level, _prefabId, board) => {
  const [task, gameTip] = wordsOf(board);
  return {
    task,
    gameTip,
    // Behind gates there are more beads than can be looked up one by one before the storm is down.
    ...(board.scene === 'beads' && level > 32 && { gameAnswer: '先记住顺序，再一口气点完。' }),
    successTip: level % 2 ? '救援成功，真厉害！' : '多亏有你，太棒啦！',
  };
};
