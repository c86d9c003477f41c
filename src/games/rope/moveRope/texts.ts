import type { LevelWords } from '../../../core/catalogue/levelRecords';

const first = '先加再乘，打起来更有劲';
const guard = '打不过的，先用绳子拦住';
const long = '长绳子一收，两间屋都开了';
const tasks: Record<number, string> = {
  90005: first,
  90007: guard,
  90011: long,
  // The main line plays these before its players have met the trick.
  90016: guard,
  90023: guard,
  // Festival lists bring these to players who have never moved a rope.
  90046: '拖开绳头他就走，先打数字小的',
  90047: '一间屋里的，他会挨个碰上',
  90048: first,
  90049: guard,
  90050: long,
  90056: '拖开绳头他就走，先打数字小的',
  90057: '他会拐弯，绕得到的也会去打',
  90058: guard,
  90059: long,
  90060: guard,
};

export const texts: LevelWords = (_level, prefabId) => ({
  successTip: ['大获全胜！', '有勇有谋！', '先弱后强，妙计！', '一个敌人也没剩！'],
  gameTip:
    '把绳头拖到别的木桩上，\n让勇士先加后乘、由弱打到强，\n他会拐弯，打不过的，连绕过去的路也要拦，\n等他停下，再拖下一根。',
  ...(prefabId in tasks && { task: tasks[prefabId] }),
});
