/*
 * Builds the level records of the `fillBox` folder from a string of numbers and ranges, adding the
 * game type from level 84 on, and exports the catalogue entry.
 */
import type { GameList } from '../../../core/catalogue/GameList';
import { levelRecords } from '../../../core/catalogue/levelRecords';

const gameType = 58;

export const FillBoxLevelConfigJson = levelRecords(
  { folder: 'fillBox' },
  '47030,47049-47095,47030,47096-47119,47130-47139,47125-47129',
  // These also stand in a festival list.
  (level) => (level >= 84 ? { gameType } : {}),
);

export default { gameType, icon: ['grape', 'brick', 'wolf'], config: FillBoxLevelConfigJson } satisfies GameList;
