import type { LevelWords } from '../../../core/catalogue/levelRecords';

export const texts: LevelWords = (level) => ({
  successTip: ['大获全胜！', '有勇有谋！', '先弱后强，妙计！', '一个敌人也没剩！'],
  gameTip: '把绳头拖到别的木桩上，\n让勇士先加后乘、由弱打到强，\n打不过的敌人先用绳子拦住。',
  ...(level === 14 && { task: '打不过的，先用绳子拦住' }),
});
