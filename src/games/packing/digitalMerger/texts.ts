import type { LevelWords } from '../../../flow/catalogue/levelRecords';

const praises = [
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

export const texts: LevelWords = (level) => ({
  successTip: praises[(level - 1) % praises.length],
  gameTip: '滑动代表角色的方块提升自己完成目标。仔细观察方块上的数字。',
});
