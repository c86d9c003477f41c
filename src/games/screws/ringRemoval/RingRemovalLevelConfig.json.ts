/*
 * Lists the game's stages for the catalogue: 35 ids, 68001 to 68035, which share a single task
 * text.
 */
import type { GameList } from '../../../core/catalogue/GameList';
import { levelRecords } from '../../../core/catalogue/levelRecords';

export const RingRemovalLevelConfigJson = levelRecords({ folder: 'ringRemoval' }, '68001-68035', () => ({
  task: '转动圆环，把缺口对准锁扣',
}));

export default { gameType: 82, icon: ['sky', '=ring', 'frog'], config: RingRemovalLevelConfigJson } satisfies GameList;
