import type { LevelWords } from '../../../flow/levelRecords';
import { ideaOf, tasks, tipOf } from './ideas';

const usual = '太棒了，救出来啦！';
const praises = [
  '刀法如神！',
  '一刀就够，厉害！',
  '眼光真准！',
  '干净利落！',
  '坏蛋落水啦！',
  '英雄就是你！',
  '聪明的一刀！',
  '稳稳拿下！',
  '朋友们为你欢呼！',
  '这都难不倒你！',
  '切得漂亮！',
  '有勇有谋！',
  '妙极了！',
  '心细手稳！',
  '大获全胜！',
  '谁也拦不住你！',
  '真是好办法！',
];

export const texts: LevelWords = (level, prefabId) => {
  const gameTip = prefabId === 10106 ? '' : tipOf(level);
  return {
    successTip: level % 3 ? usual : praises[(level / 3) % praises.length],
    task: tasks[ideaOf(level)],
    ...(gameTip !== undefined && { gameTip }),
  };
};
