import { levelRecords } from '../../../flow/levelRecords';

export const CatchCowLevelConfigJson = levelRecords({ folder: 'catchCow' }, '53001-53010', (level) => {
  const animal = level <= 5 ? '牛' : '猪';
  return {
    successTip: `好身手，${animal}都被你套住啦！`,
    gameTip: `绳子飞过去要一会儿，\n${animal}还没跑进圈里就要扔！\n跑得越快，扔得越早。`,
  };
});

export default { gameType: 64, config: CatchCowLevelConfigJson, task: '看准时机扔绳子，套住它们' };
