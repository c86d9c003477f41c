/*
 * Lists the levels and icon of game type 26; the ranges are not in numeric order, as 26886-26890
 * precede 26881-26885.
 */
import type { GameList } from '../../../core/catalogue/GameList';
import { levelRecords } from '../../../core/catalogue/levelRecords';

export const BrainPourWaterLevelConfigJson = levelRecords(
  { folder: 'brainPourWater' },
  '26841-26880,26886-26890,26881-26885,26891-26935',
);

export default {
  gameType: 26,
  icon: ['berry', '=tubes', 'strawberry'],
  config: BrainPourWaterLevelConfigJson,
} satisfies GameList;
