/*
 * Lists the records of levels 12001 to 12007, of which only the first is given a push, and puts
 * them into the game's catalogue entry.
 */
import type { GameList } from '../../../core/catalogue/GameList';
import { levelRecords } from '../../../core/catalogue/levelRecords';

export const CutMasterLevelConfigJson = levelRecords({ folder: 'cutMaster' }, '12001-12007', (level) =>
  level === 1 ? { push: 4 } : {},
);

export default {
  gameType: 4,
  title: '切分高手',
  icon: ['sun', 'kitchen-knife', 'watermelon'],
  config: CutMasterLevelConfigJson,
  task: '切成3份，摆进价格区赚够钱',
} satisfies GameList;
