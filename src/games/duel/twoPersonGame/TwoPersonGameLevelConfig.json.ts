/*
 * Builds the level list of this game type. The ranges run in playing order, so levels 86 to 90 are
 * 21081 to 21085 and carry the game type themselves.
 */
import type { GameList } from '../../../core/catalogue/GameList';
import { levelRecords } from '../../../core/catalogue/levelRecords';

const gameType = 13;

export const TwoPersonGameLevelConfigJson = levelRecords(
  { folder: 'twoPersonGame' },
  '21001-21080,21086-21090,21081-21085',
  // The last five also stand in a festival list.
  (level) => ({ ...(level === 3 && { push: gameType }), ...(level >= 86 && { gameType }) }),
);

export default {
  gameType,
  icon: ['grape', 'cat-face', 'mouse-face'],
  config: TwoPersonGameLevelConfigJson,
} satisfies GameList;
