/*
 * Declares the looping game type 144, with stage records built from the range 1-10 under the
 * folder putOutNail.
 */
import type { GameList } from '../../../core/catalogue/GameList';
import { stageRecords } from '../../../core/catalogue/levelRecords';

export const PutOutNailLevelConfigJson = stageRecords({ folder: 'putOutNail', bundle: 'bundlePutOutNail' }, '1-10');

export default {
  gameType: 144,
  icon: ['sun', '=nail', 'hammer'],
  isLoop: true,
  config: PutOutNailLevelConfigJson,
} satisfies GameList;
