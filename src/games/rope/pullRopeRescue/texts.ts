/*
 * Chooses the words of a level from its board: the cage has its own set, while the others share
 * theirs and differ in task and answer.
 */
import type { LevelWords } from '../../../core/catalogue/levelRecords';
import type { PullRopeLevel } from './level';

export const pairOf = (level: number) =>
  level <= 10 ? 'ape' : level <= 15 ? 'tiger' : level <= 20 ? 'lamb' : 'rabbit';

/**
 * Beast first, then prey, in the order of `pairs`.
 */
const names = { ape: ['猩猩', '女孩'], tiger: ['老虎', '小猪'], lamb: ['狼', '小羊'], rabbit: ['狼', '兔子'] };

/** The task, and what helps on this board alone. */
function special({ pair, wolves, carried, quarters }: PullRopeLevel): [task: string, answer: string] | undefined {
  // The first carried cell tells whether beast or prey moves.
  const mover = carried && names[pair][wolves.includes(carried[0]) ? 0 : 1];
  if (mover) return [`带箭头的${mover}可以搬家`, `先把带箭头的${mover}拖到别的格子。`];
  return quarters && ['绳子变长了，可以斜着拉', '长绳子还能斜着拉。'];
}

export const texts: LevelWords<PullRopeLevel> = (_level, _prefabId, board) => {
  const both = names[board.pair].join('和');
  // These words name a wolf, so cage levels need a pair with one, from level 16 on.
  if (board.trick === 'cage')
    return { successTip: ['抓住大灰狼啦！'], task: '绳子不够用，怎么办？', gameTip: '把笼子拖到大灰狼身上。' };
  // A plain board gets no `gameAnswer`.
  const [task, gameAnswer] = special(board) ?? [`拉绳子，隔开${both}`];
  return {
    successTip: ['真聪明！', '隔开啦，安全了！', '绳子拉得正是地方！', '有你在，不用怕！'],
    task,
    gameTip: `在木桩之间拖动拉绳，\n把${both}完全隔开。`,
    gameAnswer,
  };
};
