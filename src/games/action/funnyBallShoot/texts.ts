import type { LevelWords } from '../../../flow/catalogue/levelRecords';
import { tipOf } from '../common/oneShot/plan';
import { course } from './course';

const praise = ['打板入筐，漂亮！', '小熊的手感真好！', '这一球太精彩啦！'];

export const texts: LevelWords = (level) => ({
  successTip: praise[(level - 1) % praise.length],
  gameTip: tipOf(course[level - 1], '篮筐'),
});
