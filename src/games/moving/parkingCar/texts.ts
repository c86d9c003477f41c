import type { LevelWords } from '../../../core/catalogue/levelRecords';
import { type CarColour, colourNames, type ParkingLevel } from './town';

export const texts: LevelWords<ParkingLevel> = (_level, _prefabId, { solution }) => {
  const colours = [...new Set(solution)].map((colour) => colourNames[colour as CarColour]);
  return {
    successTip: ['干得漂亮！', '停得稳稳当当！', '指挥得井井有条！'],
    gameTip: `按照${colours.join('、')}顺序点击`,
    gameAnswer: '前一辆停好，再点下一辆',
  };
};
