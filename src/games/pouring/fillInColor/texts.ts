/*
 * Gives each level of the colouring game its praise and its tip; levels listed in tricks get a
 * hint about a special move.
 */
import type { LevelWords } from '../../../core/catalogue/levelRecords';

const third = '双击中间会出现第三种颜色！';
const mix = '把蓝黄两种颜色拖至一起会出现第三种颜色！';
const tricks: Record<number, string> = {
  3: '双击中间的圆，会出现第四种颜色！',
  7: mix,
  9: third,
  12: third,
  14: mix,
  18: '双击中间会出现第四种颜色！',
};

export const texts: LevelWords = (level) => ({
  successTip: ['天纵之才！', '颜色配得真好看！', '小画家就是你！'],
  gameTip: tricks[level] ?? '选择颜色填充所有空格，相邻的颜色不可以一样！',
});
