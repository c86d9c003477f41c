/*
 * Describes this game to the catalogue; its stage records are also exported by name, apart from
 * the default entry.
 */
import type { GameList } from '../../../core/catalogue/GameList';
import { stageRecords } from '../../../core/catalogue/levelRecords';

export const EliminateBlocksLevelConfigJson = stageRecords(
  { folder: 'eliminateBlocks', bundle: 'bundleEliminateBlocks' },
  '1-6,11-18,20+19',
);

export default {
  gameType: 23,
  icon: ['grape', '=blocks', 'frog'],
  config: EliminateBlocksLevelConfigJson,
  task: '把方块滑进同色的边框',
} satisfies GameList;
