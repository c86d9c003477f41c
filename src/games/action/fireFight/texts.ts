import type { LevelWords } from '../../../flow/catalogue/levelRecords';

export const texts: LevelWords = () => ({
  successTip: '火力全开，赢啦！',
  gameTip: '对准数字最大的绿门开炮。\n门被球堵住了，\n就换一条空路。',
});
