/*
 * Pairs the stage records made for the dart balloon folder and bundle with the game's catalogue
 * entry, which carries them as its config.
 */
import type { GameList } from '../../../core/catalogue/GameList';
import { stageRecords } from '../../../core/catalogue/levelRecords';

export const DartBalloonLevelConfigJson = stageRecords({ folder: 'DartBalloon', bundle: 'bundleDartBalloon' }, '1-6');

export default {
  gameType: 115,
  icon: ['sky', 'balloon', 'bullseye'],
  isLoop: true,
  place: 114,
  config: DartBalloonLevelConfigJson,
  task: '点飞镖，只扎同色的气球',
} satisfies GameList;
