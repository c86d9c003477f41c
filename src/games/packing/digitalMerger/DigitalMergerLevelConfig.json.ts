/*
 * Describes the game to the catalogue: its type, icon, task line and the ninety levels 38001 to
 * 38090.
 */
import type { GameList } from '../../../core/catalogue/GameList';
import { levelRecords } from '../../../core/catalogue/levelRecords';

export const DigitalMergerLevelConfigJson = levelRecords({ folder: 'digitalMerger' }, '38001-38090');

export default {
  gameType: 48,
  icon: ['sky', 'seedling', '=sheep'],
  config: DigitalMergerLevelConfigJson,
  task: '吃草变强，打败所有的狼',
} satisfies GameList;
