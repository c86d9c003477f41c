/*
 * Exports the game's list entry and, separately, the stage records that the entry holds as its
 * config.
 */
import type { GameList } from '../../../core/catalogue/GameList';
import { stageRecords } from '../../../core/catalogue/levelRecords';

export const BrainOnBusLevelConfigJson = stageRecords({ folder: 'brainOnBus', bundle: 'bundleBrainOnBus' }, '1-6');

export default {
  gameType: 179,
  icon: ['sun', 'bear', 'bus'],
  isLoop: true,
  config: BrainOnBusLevelConfigJson,
} satisfies GameList;
