import type { GameList } from '../../../core/catalogue/GameList';

/** This kind has no levels of its own. */
export const LineMazeLevelConfigJson: never[] = [];

export default {
  gameType: 8,
  icon: ['grape', 'cheese-wedge', 'mouse-face'],
  config: LineMazeLevelConfigJson,
} satisfies GameList;
