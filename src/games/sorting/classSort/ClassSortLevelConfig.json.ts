import { levelRecords } from '../../../flow/levelRecords';
import { groupOf, texts } from './groups';

const gameType = 25;
const praises = ['分得真好！', '太棒了！', '各就各位！', '真有条理！', '干得漂亮！'];

export const ClassSortLevelConfigJson = levelRecords({ folder: 'classSort' }, '26601-26660', (level) => ({
  successTip: praises[(level - 1) % praises.length],
  ...texts[groupOf(level)],
  ...(level === 8 && { push: gameType }),
  ...(level > 54 && { gameType }),
}));

export default { gameType, config: ClassSortLevelConfigJson };
