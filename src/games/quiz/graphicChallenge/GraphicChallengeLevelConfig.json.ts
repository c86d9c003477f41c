/*
 * Lists the game in the catalogue as type 21, with records for the levels 29001 to 29055.
 */
import type { GameList } from '../../../core/catalogue/GameList';
import { levelRecords } from '../../../core/catalogue/levelRecords';

export const GraphicChallengeLevelConfigJson = levelRecords({ folder: 'graphicChallenge' }, '29001-29055');

export default {
  gameType: 21,
  icon: ['leaf', '=fence', '=sheep'],
  config: GraphicChallengeLevelConfigJson,
  task: '把栅栏围严实，再点开始',
} satisfies GameList;
