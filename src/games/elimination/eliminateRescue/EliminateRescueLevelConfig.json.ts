/*
 * Makes the level records for 40001-40045, with a push of 50 for level 1 alone, and wraps them as
 * a game list entry.
 */
import type { GameList } from '../../../core/catalogue/GameList';
import { levelRecords } from '../../../core/catalogue/levelRecords';

export const EliminateRescueLevelConfigJson = levelRecords({ folder: 'eliminateRescue' }, '40001-40045', (level) =>
  level === 1 ? { push: 50 } : {},
);

export default {
  gameType: 50,
  icon: ['berry', '=blocks', 'cat-face'],
  config: EliminateRescueLevelConfigJson,
} satisfies GameList;
