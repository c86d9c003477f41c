/*
 * Lists stages 1 to 12 under their folder and bundle, and gives the catalogue entry that carries
 * them.
 */
import type { GameList } from '../../../core/catalogue/GameList';
import { stageRecords } from '../../../core/catalogue/levelRecords';

export const MajhongEliminationLevelConfigJson = stageRecords(
  { folder: 'majongElimination', bundle: 'bundleMajhongElimination' },
  '1-12',
);

export default {
  gameType: 141,
  icon: ['sky', '=mahjong', 'tiger-face'],
  isLoop: true,
  config: MajhongEliminationLevelConfigJson,
} satisfies GameList;
