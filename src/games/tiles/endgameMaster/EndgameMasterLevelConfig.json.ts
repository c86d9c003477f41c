/*
 * Describes the card endgame for the catalogue, with its type, title, icon and the records of
 * levels 54016-54020.
 */
import type { GameList } from '../../../core/catalogue/GameList';
import { levelRecords } from '../../../core/catalogue/levelRecords';

export const EndgameMasterLevelConfigJson = levelRecords({ folder: 'endgameMaster' }, '54016-54020');

export default {
  gameType: 65,
  title: '残局高手',
  icon: ['grape', '=card', 'prince'],
  config: EndgameMasterLevelConfigJson,
} satisfies GameList;
