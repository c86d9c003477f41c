/*
 * Enters the knot game in the catalogue as type 104, with level records for 210401 to 210406.
 */
import type { GameList } from '../../../core/catalogue/GameList';
import { levelRecords } from '../../../core/catalogue/levelRecords';

export const HandKnotLevelConfigJson = levelRecords({ folder: 'handKnot' }, '210401-210406');

export default {
  gameType: 104,
  title: '解开绳结',
  icon: ['berry', '=knot', 'raised-hand'],
  config: HandKnotLevelConfigJson,
} satisfies GameList;
