import type { LevelWords } from '../../../core/catalogue/levelRecords';

const pairOf = (level: number) =>
  level <= 10 ? '猩猩和女孩' : level <= 15 ? '老虎和小猪' : level <= 20 ? '狼和小羊' : '狼和兔子';

export const texts: LevelWords = (level) => ({
  successTip: ['真聪明！', '隔开啦，安全了！', '绳子拉得正是地方！', '有你在，不用怕！'],
  ...(level === 19 || level === 24
    ? { task: '绳子不够用，怎么办？', gameTip: '把笼子拖到大灰狼身上。' }
    : { task: `拉绳子，隔开${pairOf(level)}`, gameTip: `在木桩之间拖动拉绳，\n把${pairOf(level)}完全隔开。` }),
});
