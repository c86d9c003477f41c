import type { LevelWords } from '../../../flow/catalogue/levelRecords';
import levels from './levels.json';
import { type CarColour, colourNames, coloursOf, type ParkingLevel } from './town';

const named = (colours: readonly CarColour[]) => colours.map((colour) => colourNames[colour]);

export const texts: LevelWords = (_, prefabId) => {
  const { solution } = (levels as Record<number, ParkingLevel>)[prefabId];
  const pair = solution.map(coloursOf).find(({ length }) => length > 1);
  return {
    successTip: '干得漂亮！',
    gameTip: `按照${named([...new Set(solution.flatMap(coloursOf))]).join('、')}顺序点击${pair ? `，\n${named(pair).join('和')}要紧接着出发` : ''}`,
    // Only the sentence over the board says that two may drive at once.
    ...(pair && { task: '互相挡路的，让它们一起出发' }),
  };
};
