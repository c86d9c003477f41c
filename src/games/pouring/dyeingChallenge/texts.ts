/*
 * Supplies the praises for a win and a tip with the answer. Up to level 80 the tip also says whom
 * to tap; later it gives the short answer alone.
 */
import type { LevelWords } from '../../../core/catalogue/levelRecords';
import { fullAnswer, shortAnswer } from '../common/dyeing/answers';
import type { DyeBoard } from '../common/dyeing/strokes';
import { crewOf } from './crews';

const praises =
  '不可思议！ 永远的神！ 一模一样！ 好眼力！ 心灵手巧！ 太漂亮了！ 层层分明！ 染色大师！ 真是杰作！ 完美！'.split(' ');

export const texts: LevelWords<DyeBoard> = (level, _prefabId, board) => {
  return {
    successTip: praises,
    gameTip: level > 80 ? `${shortAnswer(board)}。` : `按照${fullAnswer(board)}顺序点击${crewOf(level).word}。`,
    isTipWay: true,
  };
};
