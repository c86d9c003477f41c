/*
 * Builds the records of stages 1 to 18, with one slide-merge tip in both tip fields, and exports
 * them as the game's catalogue entry.
 */
import type { GameList } from '../../../core/catalogue/GameList';
import { stageRecords } from '../../../core/catalogue/levelRecords';
import { slideMergeTip } from '../../../kits/slideMerge/tip';

export const BlocksUpgradeLevelConfigJson = stageRecords({ folder: 'blocks', bundle: 'bundleBlocks' }, '1-18', () => ({
  gameTip: slideMergeTip,
  gameTip2: slideMergeTip,
}));

export default {
  gameType: 123,
  icon: ['leaf', 'octopus', 'alien'],
  isLoop: true,
  config: BlocksUpgradeLevelConfigJson,
} satisfies GameList;
