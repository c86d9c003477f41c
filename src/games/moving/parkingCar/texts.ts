import type { LevelWords } from '../../../flow/catalogue/levelRecords';
import levels from './levels.json';
import { colourNames, type ParkingLevel } from './town';

export const texts: LevelWords = (_, prefabId) => {
  const { solution } = (levels as Record<number, ParkingLevel>)[prefabId];
  return {
    successTip: '干得漂亮！',
    gameTip: `按照${solution.map((colour) => colourNames[colour]).join('、')}顺序点击`,
  };
};
