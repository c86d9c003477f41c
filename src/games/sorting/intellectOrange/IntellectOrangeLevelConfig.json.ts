/*
 * Builds the catalogue records for the ids 202801 to 202810 under one shared task text and wraps
 * them in the game's catalogue entry.
 */
import type { GameList } from '../../../core/catalogue/GameList';
import { levelRecords } from '../../../core/catalogue/levelRecords';

export const IntellectOrangeLevelConfigJson = levelRecords({ folder: 'intellectOrange' }, '202801-202810', () => ({
  task: '放完橘子，四边一样多',
}));

export default {
  gameType: 28,
  title: '巧摆橘子',
  icon: ['leaf', 'tangerine', 'monkey-face'],
  config: IntellectOrangeLevelConfigJson,
} satisfies GameList;
