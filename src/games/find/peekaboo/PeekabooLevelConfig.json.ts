/*
 * Makes the records for levels 49001 to 49060, which share one task line, and exports them as game
 * type 60.
 */
import type { GameList } from '../../../core/catalogue/GameList';
import { levelRecords } from '../../../core/catalogue/levelRecords';

export const PeekabooLevelConfigJson = levelRecords({ folder: 'peekaboo' }, '49001-49060', () => ({
  task: '点一点换姿势，拖进影子里',
}));

export default {
  gameType: 60,
  icon: ['leaf', 'framed-picture', 'fox'],
  config: PeekabooLevelConfigJson,
} satisfies GameList;
