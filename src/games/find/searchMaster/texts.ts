import type { LevelWords } from '../../../flow/catalogue/levelRecords';
import levels from './levels.json';

const praise = ['天再黑也难不倒你！', '眼睛比猫头鹰还亮！', '全都搜出来啦！'];

export const texts: LevelWords = (level, prefabId) => ({
  successTip: praise[(level - 1) % praise.length],
  task: `找出${(levels as Record<number, { title: string }>)[prefabId].title}`,
  gameTip: '',
});
