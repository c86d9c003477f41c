import type { LevelWords } from '../../../flow/catalogue/levelRecords';
import levels from './levels.json';

const praise = [
  '不可思议！',
  '堪称奇迹！',
  '无人能及！',
  '有点东西！',
  '还不错嘛！',
  '难以置信！',
  '干得漂亮！',
  '天纵之才！',
  '你真厉害！',
  '永远的神！',
];

export const texts: LevelWords = (level, prefabId) => ({
  successTip: praise[(level - 1) % praise.length],
  task: (levels as Record<number, { title: string }>)[prefabId].title,
  gameTip: '移动放大镜，仔细观察，找出所有目标。目标太小时，连续点击放大镜可以再次放大。',
});
