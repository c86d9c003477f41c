/*
 * Builds the catalogue entry of the pipe rescue from ranges of prefab ids, where the ten ids 17369
 * to 17378 carry the game type on their own records.
 */
import type { GameList } from '../../../core/catalogue/GameList';
import { levelRecords } from '../../../core/catalogue/levelRecords';

const gameType = 29;

export const OnlineRescueLevelConfigJson = levelRecords(
  { folder: 'onlineRescue' },
  '17239-17243,17254-17258,17284-17303,17279-17283,17304-17368,17379-17393,17369-17378,17394-17398',
  (_, prefabId) => (prefabId >= 17369 && prefabId <= 17378 ? { gameType } : {}),
);

export default {
  gameType,
  title: '水管救援',
  icon: ['mint', '=pipe', 'tulip'],
  config: OnlineRescueLevelConfigJson,
} satisfies GameList;
