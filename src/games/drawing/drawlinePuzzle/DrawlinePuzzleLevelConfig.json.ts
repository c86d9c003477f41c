import type { GameList } from '../../../core/catalogue/GameList';

/** This kind has no levels of its own. */
export const DrawlinePuzzleLevelConfigJson: never[] = [];

export default {
  gameType: 15,
  icon: ['sun', 'pencil', 'fox'],
  config: DrawlinePuzzleLevelConfigJson,
} satisfies GameList;
