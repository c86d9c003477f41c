/*
 * Registers the cutting game with its levels 46001 to 46029; the maker needs a board for each of
 * these 29.
 */
import type { GameList } from '../../../core/catalogue/GameList';
import { levelRecords } from '../../../core/catalogue/levelRecords';

export const BrainIncisionLevelConfigJson = levelRecords({ folder: 'brainIncision' }, '46001-46029');

export default {
  gameType: 57,
  title: '脑洞切割',
  icon: ['peach', 'kitchen-knife', 'pizza'],
  config: BrainIncisionLevelConfigJson,
  task: '用有限的刀数切出足够的块数',
} satisfies GameList;
