import type { LevelWords } from '../../../flow/catalogue/levelRecords';

export const texts: LevelWords = (level) => ({
  successTip: '你太聪明了！',
  gameTip: level > 10 ? '旋转没有锁扣的环缺口到锁扣位置，逐个解开有锁扣的环。' : '',
});
