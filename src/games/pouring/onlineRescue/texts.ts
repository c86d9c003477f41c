/*
 * Chooses the words of a level from its number, its theme and its finished board. The figures'
 * wishes are gathered from the board, and how many there are and whether they differ decides the
 * wording of the task. A lesson for the level takes precedence over that task.
 */
import type { LevelWords } from '../../../core/catalogue/levelRecords';
import type { PipeLevel } from '../common/pipes/boards';
import { needs, oneByOne } from '../common/pipes/needs';
import { isDrawn, themeOf } from './runs';

/** Where something new begins, the plaque says so in place of the goal. */
const lessons: Readonly<Record<number, string>> = {
  1: '把水龙头拖到漏斗上',
  2: '从红圈画到黄圈，再开闸',
  4: '管道都画好，水就会自己流',
  5: '送去想要的，水龙头还能拔下来',
  7: '水流进绿管，会从别的口流出',
  8: '齿轮会改变流过的液体',
  9: '绿管能穿过墙',
  10: '把水管向上拉到出口',
  13: '分岔的管道两边都会流',
  18: '更强的液体能把水顶回去',
  22: '时间很紧，选最近的路',
  23: '得救以后就不怕了，先救谁？',
  30: '水管不够长，借中间的管道',
};

/** Where haste loses. */
const hasty: readonly number[] = [23, 31, 38, 45, 63, 73, 83, 86, 88, 91, 105, 120, 123, 125, 130];

/** What each figure of a board waits for. */
const wishesOf = (board: PipeLevel): unknown[] =>
  'groups' in board
    ? board.groups.flatMap(({ ports }) => ports.flatMap((port) => (port.is === 'end' ? port.state : [])))
    : board.jars.map(() => board.theme);

export const texts: LevelWords<PipeLevel> = (level, _prefabId, board) => {
  const [, goal] = needs[themeOf(level)];
  const wishes = wishesOf(board);
  // Drawn boards repeat their theme for each jar, so they never count as mixed. With a single
  // figure the word for "all" is cut from the goal.
  const task =
    new Set(wishes).size > 1
      ? '看牌子，要什么就送什么'
      : `${isDrawn(level) ? '画管道' : '接水管'}，${wishes.length > 1 ? goal : goal.replace('所有', '')}`;
  return {
    successTip: ['不可思议！', '管道接得真顺！', '送得刚刚好！', '要什么送什么，真贴心！'],
    gameTip: `合理连接管道，${goal}！`,
    ...(hasty.includes(level) && { gameAnswer: oneByOne }),
    task: lessons[level] ?? task,
  };
};
