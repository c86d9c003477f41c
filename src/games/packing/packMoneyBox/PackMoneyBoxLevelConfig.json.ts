/*
 * Builds the stage records for levels 1 to 10 from one folder and bundle, then exports them as a
 * looping catalogue entry.
 */
import type { GameList } from '../../../core/catalogue/GameList';
import { stageRecords } from '../../../core/catalogue/levelRecords';

export const PackMoneyBoxLevelConfigJson = stageRecords(
  { folder: 'packMoneyBox', bundle: 'bundlePackMoneyBox' },
  '1-10',
);

export default {
  gameType: 174,
  icon: ['berry', '=coins', 'pig'],
  isLoop: true,
  config: PackMoneyBoxLevelConfigJson,
} satisfies GameList;
