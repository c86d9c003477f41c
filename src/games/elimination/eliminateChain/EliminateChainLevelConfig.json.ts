/*
 * Makes the records of stages 1-6 from their folder and bundle, and lists them with the game's
 * type and icon.
 */
import type { GameList } from '../../../core/catalogue/GameList';
import { stageRecords } from '../../../core/catalogue/levelRecords';

export const EliminateChainLevelConfigJson = stageRecords(
  { folder: 'eliminateChain', bundle: 'bundleEliminateChain' },
  '1-6',
);

export default {
  gameType: 142,
  icon: ['mint', 'chains', 'penguin'],
  isLoop: true,
  config: EliminateChainLevelConfigJson,
} satisfies GameList;
