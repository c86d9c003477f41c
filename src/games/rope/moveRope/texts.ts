import type { LevelWords } from '../../../flow/catalogue/levelRecords';

/** Where something is new. */
const tasks: Record<number, string> = {
  5: '先加再乘，打起来更有劲',
  7: '打不过的，先用绳子拦住',
  11: '长绳子一收，两间屋都开了',
};

export const texts: LevelWords = (level) => ({
  successTip: '大获全胜！',
  gameTip: '把绳头拖到别的木桩上，\n让勇士先加后乘、由弱打到强，\n打不过的敌人先用绳子拦住，\n拐弯太多的路他不会走。',
  ...(level in tasks && { task: tasks[level] }),
});
