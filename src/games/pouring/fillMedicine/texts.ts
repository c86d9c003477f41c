import type { LevelWords } from '../../../flow/catalogue/levelRecords';

const praises = '对症下药，药到病除！ 你太棒啦！ 妙手回春！ 心中有数！ 神医在世！ 算得真准！ 好一副良药！'.split(' ');

export const texts: LevelWords = (level) => ({
  successTip: praises[(level - 1) % praises.length],
  gameTip: '精密计算每件药材的价格或质量。',
});
