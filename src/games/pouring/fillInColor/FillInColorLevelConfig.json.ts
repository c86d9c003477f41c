/*
 * Turns a compact list of ids into level records and enters them in the catalogue; a record's
 * position there picks its scenery and artist.
 */
import type { GameList } from '../../../core/catalogue/GameList';
import { levelRecords } from '../../../core/catalogue/levelRecords';

export const FillInColorLevelConfigJson = levelRecords(
  { folder: 'fillInColor' },
  '89004,89002,89001,89003,89005-89008,89010,89009,89011-89012,89014,89013,89015-89020',
);

export default {
  gameType: 151,
  icon: ['berry', 'paintbrush', 'red-heart'],
  config: FillInColorLevelConfigJson,
  task: '拖颜色填满，相邻不能同色',
} satisfies GameList;
