import type { LevelWords } from '../../../flow/catalogue/levelRecords';

export const texts: LevelWords = (level) => {
  const animal = level <= 5 ? '牛' : '猪';
  return {
    task: `看准时机扔绳子，套住${animal}`,
    successTip: `好身手，${animal}被你套住啦！`,
    gameTip: `绳子飞过去要一会儿，\n${animal}还没跑进圈里就要扔！\n跑得越快，扔得越早。`,
  };
};
