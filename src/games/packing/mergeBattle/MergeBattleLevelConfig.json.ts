/*
 * Lists the twenty levels of this game, without any fields of their own, and its entry for the
 * catalogue.
 */
import type { GameList } from '../../../core/catalogue/GameList';
import { levelRecords } from '../../../core/catalogue/levelRecords';

export const MergeBattleLevelConfigJson = levelRecords({ folder: 'mergeBattle' }, '212501-212520');

export default {
  gameType: 125,
  icon: ['berry', 'crossed-swords', 'guard'],
  config: MergeBattleLevelConfigJson,
  task: '横竖连起士兵，人数要多过敌人',
} satisfies GameList;
