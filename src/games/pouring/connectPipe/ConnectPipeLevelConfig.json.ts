import type { GameList } from '../../../core/catalogue/GameList';
import { levelRecords } from '../../../core/catalogue/levelRecords';

export const ConnectPipeLevelConfigJson = levelRecords({ folder: 'connectPipe' }, '32001');

export default {
  gameType: 33,
  title: '连接水管',
  icon: ['sky', '=pipe', 'snowflake'],
  config: ConnectPipeLevelConfigJson,
  task: '接好水管，送去大家想要的',
} satisfies GameList;
