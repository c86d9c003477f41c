import type { GameList } from '../../../core/catalogue/GameList';
import { stageRecords } from '../../../core/catalogue/levelRecords';

export const FullBallLevelConfigJson = stageRecords(
  { folder: 'ball', bundle: 'bundleBall' },
  '1-20,23-34,21-22,35-36,43-48,55-66,37-42,49-54,67-72',
);

export default {
  gameType: 126,
  icon: ['sky', '=balls', 'jar'],
  isLoop: true,
  config: FullBallLevelConfigJson,
} satisfies GameList;
