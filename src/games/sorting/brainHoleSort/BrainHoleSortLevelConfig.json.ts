/*
 * Exports the catalogue entry of game type 18 with level records over 26001-26165; where the
 * callback gets level 7, 98 or 137 the record also carries a push, otherwise that key is absent.
 */
import type { GameList } from '../../../core/catalogue/GameList';
import { levelRecords } from '../../../core/catalogue/levelRecords';

const gameType = 18;
/** The games that levels recommend. */
const pushes: Readonly<Record<number, number>> = { 7: 32, 98: gameType, 137: gameType };

export const BrainHoleSortLevelConfigJson = levelRecords({ folder: 'brainHoleSort' }, '26001-26165', (level) => ({
  ...(level in pushes && { push: pushes[level] }),
}));

export default {
  gameType,
  title: '脑洞排序',
  icon: ['sky', 'basketball', 'soccer-ball'],
  config: BrainHoleSortLevelConfigJson,
} satisfies GameList;
