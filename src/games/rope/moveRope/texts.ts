import type { LevelWords } from '../../../core/catalogue/levelRecords';

const guard = '打不过的，先用绳子拦住';
const tasks: Record<number, string> = {
  90005: '先加再乘，打起来更有劲',
  90007: guard,
  90011: '长绳子一收，两间屋都开了',
  // The main line plays these before its players have met the trick.
  90016: guard,
  90023: guard,
};

export const texts: LevelWords = (_level, prefabId) => ({
  successTip: ['大获全胜！', '有勇有谋！', '先弱后强，妙计！', '一个敌人也没剩！'],
  gameTip: '把绳头拖到别的木桩上，\n让勇士先加后乘、由弱打到强，\n打不过的先拦住，弯路他不走，\n等他停下，再拖下一根。',
  ...(prefabId in tasks && { task: tasks[prefabId] }),
});
