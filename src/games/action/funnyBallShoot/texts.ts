import type { LevelWords } from '../../../flow/catalogue/levelRecords';
import { tipOf } from '../common/oneShot/plan';
import levels from './levels.json';

const praise = ['打板入筐，漂亮！', '小熊的手感真好！', '这一球太精彩啦！'];

const boards = levels as Record<string, { way: string }>;

export const texts: LevelWords = (level, prefabId) => ({
  successTip: praise[(level - 1) % praise.length],
  gameTip: tipOf(boards[prefabId].way, '篮筐'),
});
