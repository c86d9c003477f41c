/*
 * Lists 85 levels, with 43956-43960 between 43065 and 43066, and gives seven of them a `push` of
 * 54. Positions, not ids, select those.
 */
import type { GameList } from '../../../core/catalogue/GameList';
import { levelRecords } from '../../../core/catalogue/levelRecords';

export const DyeingChallengeLevelConfigJson = levelRecords(
  { folder: 'dyeingChallenge' },
  '43001-43065,43956-43960,43066-43080',
  (level) => ([1, 3, 4, 6, 21, 23, 24].includes(level) ? { push: 54 } : {}),
);

export default {
  gameType: 54,
  icon: ['mint', 'artist-palette', 't-shirt'],
  config: DyeingChallengeLevelConfigJson,
  task: '按顺序点击，染出画上的样子',
} satisfies GameList;
