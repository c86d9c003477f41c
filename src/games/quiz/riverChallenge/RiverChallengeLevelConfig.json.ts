/*
 * Lists the river levels by prefab id and describes the game for the catalogue.
 */
import type { GameList } from '../../../core/catalogue/GameList';
import { levelRecords } from '../../../core/catalogue/levelRecords';

const gameType = 38;

/**
 * The order of the ranges sets the level numbers: 80 ids come first, then 34132 to 34136 as 81 to
 * 85, so 86 to 90 are 34127 to 34131.
 */
export const RiverChallengeLevelConfigJson = levelRecords(
  { folder: 'riverChallenge' },
  '34047-34126,34132-34136,34127-34131,34142-34146',
  // These also stand in a festival list.
  (level) => (level >= 86 && level <= 90 ? { gameType } : {}),
);

export default {
  gameType,
  icon: ['mint', 'canoe', '=sheep'],
  config: RiverChallengeLevelConfigJson,
  task: '拖上船，把大家都送到对岸',
} satisfies GameList;
