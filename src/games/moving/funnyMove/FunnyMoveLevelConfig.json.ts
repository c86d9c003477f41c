/*
 * Lists the game for the catalogue, with its levels under the range 45001-45021, its type number,
 * icons and task line.
 */
import type { GameList } from '../../../core/catalogue/GameList';
import { levelRecords } from '../../../core/catalogue/levelRecords';

export const FunnyMoveLevelConfigJson = levelRecords({ folder: 'funnyMove' }, '45001-45021');

export default {
  gameType: 56,
  icon: ['sun', 'carrot', 'rabbit-face'],
  config: FunnyMoveLevelConfigJson,
  task: '滑动屏幕，各自走到爱吃的东西上',
} satisfies GameList;
