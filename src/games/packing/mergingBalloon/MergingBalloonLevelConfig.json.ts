/*
 * Lists stages 1 to 6 of the balloon game and gives the catalogue its entry: type 124, three icons
 * and looping.
 */
import type { GameList } from '../../../core/catalogue/GameList';
import { stageRecords } from '../../../core/catalogue/levelRecords';

export const MergingBalloonLevelConfigJson = stageRecords(
  { folder: 'mergingBalloon', bundle: 'bundleMergingBalloon' },
  '1-6',
);

export default {
  gameType: 124,
  icon: ['grape', 'balloon', 'koala'],
  isLoop: true,
  config: MergingBalloonLevelConfigJson,
} satisfies GameList;
