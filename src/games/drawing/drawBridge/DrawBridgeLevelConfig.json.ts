/*
 * Lists the six levels of gameType 148, 97001 to 97006, with the title, icon and task of their
 * catalogue entry.
 */
import type { GameList } from '../../../core/catalogue/GameList';
import { levelRecords } from '../../../core/catalogue/levelRecords';

export const DrawBridgeLevelConfigJson = levelRecords({ folder: 'drawBridge' }, '97001-97006');

export default {
  gameType: 148,
  title: '画线搭桥',
  icon: ['sky', 'pencil', 'goat'],
  config: DrawBridgeLevelConfigJson,
  task: '帮小羊回到妈妈身边',
} satisfies GameList;
