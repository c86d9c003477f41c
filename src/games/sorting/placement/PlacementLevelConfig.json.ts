/*
 * Holds the catalogue entry of the placement game, with records that stageRecords builds from the
 * folder, the bundle name and a range.
 */
import type { GameList } from '../../../core/catalogue/GameList';
import { stageRecords } from '../../../core/catalogue/levelRecords';

export const PlacementLevelConfigJson = stageRecords({ folder: 'placement', bundle: 'bundlePlacement' }, '1-6');

export default {
  gameType: 175,
  icon: ['peach', 'crayon', 'artist'],
  isLoop: true,
  config: PlacementLevelConfigJson,
} satisfies GameList;
