/*
 * Holds the level records and the game's entry in the list; levels 66 to 75 carry `gameType` 120
 * in their own records.
 */
import type { GameList } from '../../../core/catalogue/GameList';
import { levelRecords } from '../../../core/catalogue/levelRecords';

export const MoveRopeLevelConfigJson = levelRecords(
  { folder: 'moveRope' },
  '90001-90045,90051-90055,90061-90075,90046-90050,90056-90060,90076-90080',
  (level) => (level >= 66 && level <= 75 ? { gameType: 120 } : {}),
);

export default {
  gameType: 120,
  icon: ['grape', '=rope', 'crossed-swords'],
  config: MoveRopeLevelConfigJson,
  task: '拖绳头，先打数字小的',
} satisfies GameList;
