/*
 * Describes game type 95 for the catalogue, with levels 78001 to 78005, the five ids that make()
 * in maker.ts hands out.
 */
import type { GameList } from '../../../core/catalogue/GameList';
import { levelRecords } from '../../../core/catalogue/levelRecords';

export const OneStrokePassDoorLevelConfigJson = levelRecords({ folder: 'oneStrokePassDoor' }, '78001-78005');

export default {
  gameType: 95,
  title: '一笔过门',
  icon: ['berry', 'door', 'bomb'],
  config: OneStrokePassDoorLevelConfigJson,
  task: '一笔穿过每扇门，只过一次',
} satisfies GameList;
