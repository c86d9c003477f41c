import type { LevelWords } from '../../../core/catalogue/levelRecords';

export const texts: LevelWords = () => ({
  successTip: '火力全开，赢啦！',
  gameTip: '对准出球最多的绿门开炮。\n门被球堵住了，\n就换一条空路。',
});
