import type { LevelWords } from '../../../core/catalogue/levelRecords';

export const texts: LevelWords = () => ({
  successTip: ['火力全开，赢啦！', '推过去啦，漂亮！', '对面招架不住啦！', '这几炮打得真准！'],
  gameTip: '对准出球最多的绿门开炮。\n门被球堵住了，\n就换一条空路。',
});
