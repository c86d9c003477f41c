/*
 * Lists this game's stage records and its catalogue entry, whose shape the compiler checks against
 * GameList.
 */
import type { GameList } from '../../../core/catalogue/GameList';
import { stageRecords } from '../../../core/catalogue/levelRecords';

export const SpiderCardLevelConfigJson = stageRecords({ folder: 'spiderCard', bundle: 'bundleSpiderCard' }, '1-4');

export default {
  gameType: 158,
  icon: ['grape', '=card', 'spider'],
  isLoop: true,
  config: SpiderCardLevelConfigJson,
} satisfies GameList;
