/*
 * Looks up a level's task and hint by its position. The rows follow the order of the maker's
 * drafts, and the colours they name follow the order of the rope colours.
 */
import type { LevelWords } from '../../../core/catalogue/levelRecords';

const usual = '吊起石头，救出小伙伴';
/** Where a wrong join leaves only a restart. */
const joinOnce = '绳子接上就拆不开，想好再接';

const words: readonly (readonly [task: string, gameTip: string])[] = [
  ['先钩石头，再把螺母给磁铁', '先把钩子拖到石头上，再把螺母停在齿轮正下方，等磁铁转过来'],
  ['绳子太长，石头会掉下来', '用短的蓝绳钩住石头，螺母停在齿轮正下方'],
  ['钩子挂进圆环，接长绳子', '蓝绳钩住石头，红绳的钩子挂进圆环，再把螺母交给磁铁'],
  [usual, '近的齿轮拉不紧绳子，把螺母交给右上方的齿轮'],
  ['两块石头会一起松开', '红绳钩住右边的石头，墙上的蓝绳钩住左边的，再把螺母停在齿轮正下方'],
  [joinOnce, '用短的绿绳接长红绳，蓝绳太长了'],
  ['趁磁铁往上转，停好两个螺母', '钩好两块石头，趁磁铁往上转，一口气把两个螺母都停在齿轮正下方'],
  [usual, '把三根绳子接成一根，再把螺母交给磁铁'],
  [joinOnce, '用绿绳接长墙上的蓝绳，钩住右边的石头，再用红绳吊起左边的'],
  [usual, '红绳钩左边，蓝绳钩右边，趁磁铁往上转，一口气把两个螺母都停在齿轮正下方'],
  [usual, '让绳子交叉：墙上的蓝绳钩右边，红绳钩左边'],
  [joinOnce, '红绳钩左边，蓝绳接上绿绳钩右边，趁磁铁往上转，一口气把两个螺母都停在齿轮正下方'],
];

export const texts: LevelWords = (level) => {
  // Levels count from 1, so level 1 reads row 0. A level without a row fails here at once.
  const [task, gameTip] = words[level - 1];
  return {
    successTip: ['得救啦！', '绳子挂得真牢！', '这办法真巧！', '小伙伴谢谢你！'],
    task,
    gameTip: `${gameTip}。`,
  };
};
