/*
 * Words a level's tips from its cars and solution; levels whose cars block each other get a task
 * and an answer of their own.
 */
import type { LevelWords } from '../../../core/catalogue/levelRecords';
import { type CarColour, colourNames, isBarred, type ParkingLevel } from './town';

export const texts: LevelWords<ParkingLevel> = (_level, _prefabId, { cars, solution }) => {
  // They are listed in the order in which they drive.
  const isRound = cars.some((car, i) => isBarred(car, cars.slice(i + 1)));
  // A set keeps the order of first appearance, so sky, sky, berry names two colours, sky's first.
  const colours = [...new Set(solution)].map((colour) => colourNames[colour as CarColour]);
  return {
    successTip: ['干得漂亮！', '停得稳稳当当！', '指挥得井井有条！'],
    gameTip: `按照${colours.join('、')}顺序点击`,
    isTipWay: true,
    ...(isRound
      ? { task: '互相挡着路的小车，怎么开？', gameAnswer: '互相挡路的车一辆紧跟一辆开，\n其余的等停好再点' }
      : { gameAnswer: '前一辆停好，再点下一辆' }),
  };
};
