/*
 * Puts together this game's entry in the catalogue; its level records are exported on their own
 * and also as the entry's config.
 */
import type { GameList } from '../../../core/catalogue/GameList';
import { stageRecords } from '../../../core/catalogue/levelRecords';

export const CleanMasterLevelConfigJson = stageRecords({ folder: 'cleanMaster', bundle: 'bundleCleanMaster' }, '1-10');

export default {
  gameType: 147,
  title: '清扫高手',
  icon: ['mint', 'snake', 'raccoon'],
  isLoop: true,
  config: CleanMasterLevelConfigJson,
  task: '点小怪收回身子，别撞到别的',
} satisfies GameList;
