/*
 * Builds the tip from the stored order of moves, naming each car by its colour. From the fourth
 * level on, the word for car is left out.
 */
import type { LevelTexts } from '../../../core/catalogue/levelRecords';
import type { ParkMasterLevel } from './level';
import levels from './levels.json';

/** In the order of `TypeEnum`. */
const colours = ['', '红', '黄', '紫', '蓝', '绿'];

export const texts: LevelTexts = (level, prefabId) => {
  const { order = [] } = (levels as Record<number, ParkMasterLevel>)[prefabId];
  const cars = order.map((type) => colours[type] + (level > 3 ? '' : '车'));
  return { successTip: '你太聪明了！', gameTip: `按下列顺序点击，${cars.join('、')}。`, isTipWay: true };
};
