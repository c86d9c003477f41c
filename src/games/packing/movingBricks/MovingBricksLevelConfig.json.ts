/*
 * Lists stages 1 to 10 of the brick game and gives the catalogue its entry: type 138, three icons
 * and looping.
 */
import type { GameList } from '../../../core/catalogue/GameList';
import { stageRecords } from '../../../core/catalogue/levelRecords';

export const MovingBricksLevelConfigJson = stageRecords(
  { folder: 'movingBricks', bundle: 'bundleMovingBricks' },
  '1-10',
);

export default {
  gameType: 138,
  icon: ['peach', 'brick', 'construction-worker'],
  isLoop: true,
  config: MovingBricksLevelConfigJson,
} satisfies GameList;
