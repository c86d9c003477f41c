/*
 * Lists the levels of game type 32 in playing order, which is not the order of their ids: level 46
 * is 26231, and 26211 follows only at level 56.
 */
import type { GameList } from '../../../core/catalogue/GameList';
import { levelRecords } from '../../../core/catalogue/levelRecords';

const gameType = 32;

/**
 * The ranges add up to 325 levels, so the last ten, 26481 to 26490, carry the `gameType`.
 */
export const ChuanchuanSortLevelConfigJson = levelRecords(
  { folder: 'chuanchuanSort' },
  '26166-26210,26231-26240,26211-26230,26241-26298,26304-26395,26401-26480,26491-26500,26481-26490',
  (level) => ({
    ...(level === 108 && { push: gameType }),
    ...(level > 315 && { gameType }),
  }),
);

export default {
  gameType,
  icon: ['leaf', 'dango', 'cook'],
  config: ChuanchuanSortLevelConfigJson,
  task: '把一样的放到一起',
} satisfies GameList;
