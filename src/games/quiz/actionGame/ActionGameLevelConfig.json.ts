/*
 * Makes the records for levels 44001 to 44010 and the catalogue entry around them; levels 7 and 8
 * also get a push value.
 */
import type { GameList } from '../../../core/catalogue/GameList';
import { levelRecords } from '../../../core/catalogue/levelRecords';

export const ActionGameLevelConfigJson = levelRecords({ folder: 'actionGame' }, '44001-44010', (level) => ({
  ...(level === 7 && { push: 19 }),
  ...(level === 8 && { push: 32 }),
}));

export default {
  gameType: 55,
  title: '动手动脑',
  icon: ['berry', 'balloon', 'pig-face'],
  config: ActionGameLevelConfigJson,
} satisfies GameList;
