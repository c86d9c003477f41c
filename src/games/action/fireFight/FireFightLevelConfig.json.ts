/*
 * Makes the catalogue entry of the game and the records of fights 200501 to 200520, which share
 * one task text.
 */
import type { GameList } from '../../../core/catalogue/GameList';
import { levelRecords } from '../../../core/catalogue/levelRecords';

export const FireFightLevelConfigJson = levelRecords({ folder: 'fireFight' }, '200501-200520', () => ({
  task: '按住开炮，把木板推过去',
}));

export default {
  gameType: 5,
  title: '推板对决',
  icon: ['berry', 'bomb', 'dog-face'],
  config: FireFightLevelConfigJson,
} satisfies GameList;
