/*
 * Enters the game in the catalogue with its type number, its icons and the records of stages 1 to
 * 6.
 */
import type { GameList } from '../../../core/catalogue/GameList';
import { stageRecords } from '../../../core/catalogue/levelRecords';

export const ChainVendingMachineLevelConfigJson = stageRecords(
  { folder: 'chainVendingMachine', bundle: 'bundleChainVendingMachine' },
  '1-6',
);

export default {
  gameType: 119,
  icon: ['berry', 'beverage-box', 'panda'],
  isLoop: true,
  config: ChainVendingMachineLevelConfigJson,
} satisfies GameList;
