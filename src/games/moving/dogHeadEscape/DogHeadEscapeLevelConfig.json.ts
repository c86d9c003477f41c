/*
 * Enters the game in the catalogue: `stageRecords` makes records for the stage range, and the
 * default entry passes them on as `config`.
 */
import type { GameList } from '../../../core/catalogue/GameList';
import { stageRecords } from '../../../core/catalogue/levelRecords';

export const DogHeadEscapeLevelConfigJson = stageRecords(
  { folder: 'dogHeadEscape', bundle: 'bundleDogHeadEscape' },
  '1-12',
);

export default {
  gameType: 154,
  icon: ['leaf', 'bone', 'dog-face'],
  isLoop: true,
  config: DogHeadEscapeLevelConfigJson,
  task: '转动小狗，让它们全部跑出去',
} satisfies GameList;
