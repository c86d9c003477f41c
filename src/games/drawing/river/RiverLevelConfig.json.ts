import type { GameList } from '../../../core/catalogue/GameList';

/** This kind has no levels of its own. */
export const RiverLevelConfigJson: never[] = [];

export default {
  gameType: 20,
  icon: ['sky', 'speedboat', 'dog-face'],
  config: RiverLevelConfigJson,
} satisfies GameList;
