/*
 * Builds the records for stages 1 to 20 and wraps them, with type and icon, as a catalogue entry.
 */
import type { GameList } from '../../../core/catalogue/GameList';
import { stageRecords } from '../../../core/catalogue/levelRecords';

export const CrazyCutLevelConfigJson = stageRecords({ folder: 'crazyCut', bundle: 'bundleCrazyCut' }, '1-20');

export default {
  gameType: 109,
  icon: ['sky', 'kitchen-knife', 'baguette-bread'],
  isLoop: true,
  config: CrazyCutLevelConfigJson,
} satisfies GameList;
