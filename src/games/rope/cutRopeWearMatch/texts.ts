import type { LevelWords } from '../../../flow/levelRecords';

const praises = ['真好看！', '搭配得真棒！', '好眼光！', '一件也没穿错！', '你是搭配大师！'];

export const texts: LevelWords = (level) => ({
  successTip: praises[level - 1],
  task: level === 1 ? '割断绳子，照着图板穿衣服' : '照着图板穿，后穿的才算数',
});
