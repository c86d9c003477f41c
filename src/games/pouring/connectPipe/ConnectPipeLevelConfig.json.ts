/*
 * Lists level 32001 from the connectPipe folder and describes the game, type 33, that offers it.
 */
import type { GameList } from '../../../core/catalogue/GameList';
import { levelRecords } from '../../../core/catalogue/levelRecords';

export const ConnectPipeLevelConfigJson = levelRecords({ folder: 'connectPipe' }, '32001');

export default {
  gameType: 33,
  title: '连接水管',
  icon: ['sky', '=pipe', 'snowflake'],
  config: ConnectPipeLevelConfigJson,
  task: '接好水管，给大家送去想要的东西',
} satisfies GameList;
