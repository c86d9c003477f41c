/*
 * Registers the game under type 107 and makes the records of its eleven levels, each of two
 * stages.
 */
import type { GameList } from '../../../core/catalogue/GameList';
import { stageRecords } from '../../../core/catalogue/levelRecords';

export const MahjongLevelConfig = stageRecords(
  { folder: 'mahjong', bundle: 'bundle1' },
  '5+11,3+11,7+12,1+12,9+13,9+13,9+13,9+13,9+13,9+13,9+13',
);

export default {
  gameType: 107,
  icon: ['leaf', '=mahjong', 'cat-face'],
  isLoop: true,
  config: MahjongLevelConfig,
} satisfies GameList;
