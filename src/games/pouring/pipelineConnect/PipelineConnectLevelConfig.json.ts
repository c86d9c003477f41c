/*
 * Builds the catalogue entry of the pipe game from 21 prefab ids, 17001 to 17020 and 17091, with a
 * push value on level 9 alone.
 */
import type { GameList } from '../../../core/catalogue/GameList';
import { levelRecords } from '../../../core/catalogue/levelRecords';

const gameType = 9;

export const PipelineConnectLevelConfigJson = levelRecords(
  { folder: 'pipelineConnect' },
  '17001-17020,17091',
  (level) => (level === 9 ? { push: gameType } : {}),
);

export default {
  gameType,
  title: '接通管道',
  icon: ['sky', '=pipe', 'frog'],
  config: PipelineConnectLevelConfigJson,
  task: '接好水管，给大家送去想要的东西',
} satisfies GameList;
