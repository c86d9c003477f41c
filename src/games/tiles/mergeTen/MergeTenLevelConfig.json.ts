/*
 * Describes the game for the catalogue: a single level record, '1', for its folder and bundle,
 * plus type, icon and flags.
 */
import type { GameList } from '../../../core/catalogue/GameList';
import { levelRecords } from '../../../core/catalogue/levelRecords';

export const MergeTenLevelConfigJson = levelRecords({ folder: 'mergeTen', bundle: 'bundleMergeTen' }, '1');

export default {
  gameType: 145,
  icon: ['grape', '=ten', 'owl'],
  isLoop: true,
  oneGame: true,
  back: true,
  config: MergeTenLevelConfigJson,
} satisfies GameList;
