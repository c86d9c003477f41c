import type { GameList } from '../../../core/catalogue/GameList';

/** This kind has no levels of its own. */
export const DrawlineStorageLevelConfigJson: never[] = [];

export default {
  gameType: 30,
  icon: ['peach', 'pencil', 'package'],
  config: DrawlineStorageLevelConfigJson,
} satisfies GameList;
