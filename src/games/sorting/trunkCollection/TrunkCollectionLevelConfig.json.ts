/*
 * Sets up the game's stage records and exports its catalogue entry, with game type, icons, looping
 * flag and those same records.
 */
import type { GameList } from '../../../core/catalogue/GameList';
import { stageRecords } from '../../../core/catalogue/levelRecords';

export const TrunkCollectionLevelConfigJson = stageRecords(
  { folder: 'trunkCollection', bundle: 'bundleTrunkCollection' },
  '1+4,3+2,5-14',
);

export default {
  gameType: 153,
  icon: ['peach', 'airplane', 'luggage'],
  isLoop: true,
  config: TrunkCollectionLevelConfigJson,
} satisfies GameList;
