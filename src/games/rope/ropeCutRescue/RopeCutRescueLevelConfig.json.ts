import type { GameList } from '../../../core/catalogue/GameList';

/** This kind has no levels of its own. */
export const RopeCutRescueLevelConfigJson: never[] = [];

export default {
  gameType: 22,
  icon: ['sun', 'scissors', 'girl'],
  config: RopeCutRescueLevelConfigJson,
} satisfies GameList;
