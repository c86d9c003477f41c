/*
 * Builds the level records for the ids 203601 to 203610 and wraps them in this game's list entry.
 */
import type { GameList } from '../../../core/catalogue/GameList';
import { levelRecords } from '../../../core/catalogue/levelRecords';

export const FunnyDrawPinLevelConfigJson = levelRecords({ folder: 'funnyDrawPin' }, '203601-203610');

export default {
  gameType: 36,
  icon: ['grape', '=pin', 'fish'],
  config: FunnyDrawPinLevelConfigJson,
} satisfies GameList;
