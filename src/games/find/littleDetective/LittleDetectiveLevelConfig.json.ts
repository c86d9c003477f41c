/*
 * Lists levels 48002 to 48010 of this game for the catalogue, with title, icon and task; 48005
 * alone also carries a push of the game's type.
 */
import type { GameList } from '../../../core/catalogue/GameList';
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { levelRecords } from '../../../core/catalogue/levelRecords';

export const LittleDetectiveLevelConfigJson = levelRecords(
  { folder: 'littleDetective' },
  '48002-48010',
  (_, prefabId) => (prefabId === 48005 ? { push: GameTypeDef.LittleDetective } : {}),
);

export default {
  gameType: 59,
  title: '小小侦探',
  icon: ['sky', 'footprints', 'detective'],
  config: LittleDetectiveLevelConfigJson,
  task: '点一点，拖一拖，找出线索',
} satisfies GameList;
