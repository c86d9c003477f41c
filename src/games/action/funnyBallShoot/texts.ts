/*
 * Gives each level the same praises and a tip worded from its `way`, with the basket as the goal.
 */
import type { LevelWords } from '../../../core/catalogue/levelRecords';
import type { Board } from '../common/oneShot/board';
import { tipOf } from '../common/oneShot/plan';

const praise = ['应声入筐，漂亮！', '小熊的手感真好！', '这一球太精彩啦！'];

export const texts: LevelWords<Board> = (_level, _prefabId, { way = '' }) => ({
  successTip: praise,
  gameTip: tipOf(way, '篮筐', undefined, undefined, '投'),
});
