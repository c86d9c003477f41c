/*
 * Builds the level records from a string of number ranges, putting gameType 137 on the records of
 * prefabs 94043 to 94047 alone.
 */
import type { GameList } from '../../../core/catalogue/GameList';
import { levelRecords } from '../../../core/catalogue/levelRecords';

export const PowerSocketLevelConfigJson = levelRecords(
  { folder: 'powerSocket' },
  '94001-94042,94048-94062,94043-94047,94063-94072',
  (_, prefabId) => (prefabId >= 94043 && prefabId <= 94047 ? { gameType: 137 } : {}),
);

export default {
  gameType: 137,
  icon: ['sky', 'electric-plug', 'television'],
  config: PowerSocketLevelConfigJson,
  task: '让所有电器都通上电',
} satisfies GameList;
