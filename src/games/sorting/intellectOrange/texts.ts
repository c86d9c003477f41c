import type { LevelWords } from '../../../core/catalogue/levelRecords';

const praises = ['算得真准！', '满分！', '数学小天才！'];

export const texts: LevelWords = () => ({
  successTip: praises,
  gameTip: '角上的盒子两边都算：\n橘子不够，就多放角上，\n橘子太多，就从角上挪走。',
});
