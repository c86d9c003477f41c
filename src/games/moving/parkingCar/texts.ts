import type { LevelWords } from '../../../core/catalogue/levelRecords';
import { type CarColour, colourNames, type ParkingLevel } from './town';

export const texts: LevelWords<ParkingLevel> = (_level, _prefabId, { solution }) => {
  const colours = [...new Set(solution)].map((colour) => colourNames[colour as CarColour]);
  return { successTip: '干得漂亮！', gameTip: `按照${colours.join('、')}顺序点击` };
};
