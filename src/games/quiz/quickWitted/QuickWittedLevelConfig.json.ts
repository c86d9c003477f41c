/*
 * Lists the ladder game, type 49, with the records of its folder and the words shown to players.
 */
import type { GameList } from '../../../core/catalogue/GameList';
import { levelRecords } from '../../../core/catalogue/levelRecords';

export const QuickWittedLevelConfigJson = levelRecords({ folder: 'quickWitted' }, '39001-39004');

export default {
  gameType: 49,
  title: '机智爬梯',
  icon: ['sun', 'ladder', 'girl'],
  config: QuickWittedLevelConfigJson,
  task: '点击放下梯子，一直搭到顶',
} satisfies GameList;
