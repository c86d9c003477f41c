/*
 * Describes game type 34 to the catalogue; the range 32001-32005 covers the five numbers that
 * `make` gives its boards.
 */
import type { GameList } from '../../../core/catalogue/GameList';
import { levelRecords } from '../../../core/catalogue/levelRecords';

export const DrawlineClassifyLevelConfigJson = levelRecords({ folder: 'drawlineClassify' }, '32001-32005');

export default {
  gameType: 34,
  title: '画线分类',
  icon: ['berry', 'pencil', '=sheep'],
  config: DrawlineClassifyLevelConfigJson,
  task: '画绳连起木桩，把两边分开',
} satisfies GameList;
