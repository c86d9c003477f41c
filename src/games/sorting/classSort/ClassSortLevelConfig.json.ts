/*
 * Lists the 60 levels of classSort in the catalogue, under prefabs 26601 to 26660.
 */
import type { GameList } from '../../../core/catalogue/GameList';
import { levelRecords } from '../../../core/catalogue/levelRecords';

const gameType = 25;

/**
 * Level 8 pushes the game type; levels 55 to 60 carry it.
 */
export const ClassSortLevelConfigJson = levelRecords({ folder: 'classSort' }, '26601-26660', (level) => ({
  ...(level === 8 && { push: gameType }),
  ...(level > 54 && { gameType }),
}));

export default { gameType, icon: ['grape', '=gems'], config: ClassSortLevelConfigJson } satisfies GameList;
