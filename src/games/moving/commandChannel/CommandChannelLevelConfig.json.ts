/*
 * Describes the game for the catalogue: its type, icon, task text and a config built from its
 * folder and bundle.
 */
import type { GameList } from '../../../core/catalogue/GameList';
import { stageRecords } from '../../../core/catalogue/levelRecords';

export const CommandChannelLevelConfigJson = stageRecords(
  { folder: 'commandChannel', bundle: 'bundleCommandChannel' },
  '1-10',
);

export default {
  gameType: 146,
  icon: ['sky', 'anchor', 'ship'],
  isLoop: true,
  config: CommandChannelLevelConfigJson,
  task: '看准箭头，让所有船驶出航道',
} satisfies GameList;
