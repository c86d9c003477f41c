import type { GameList } from '../../../core/catalogue/GameList';

/** This kind has no levels of its own. */
export const DigitalDrawingLevelConfigJson: never[] = [];

export default {
  gameType: 40,
  icon: ['sun', 'crayon', 'koala'],
  config: DigitalDrawingLevelConfigJson,
} satisfies GameList;
