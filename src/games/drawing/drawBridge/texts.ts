/*
 * Supplies each level's task, tip and praise; levels count from 1, so level 1 reads the first pair
 * and the order must match the boards.
 */
import type { LevelWords } from '../../../core/catalogue/levelRecords';

const words = [
  ['连线补好木桥，再点出发', ''],
  ['木板不够，好在小羊很轻', '把小羊直接拖到妈妈身边。'],
  ['小羊不敢动，妈妈好着急', '把羊妈妈拖到小羊身边。'],
  ['过不去？地球可是圆的', '向左滑动小羊让它转身，\n再点出发。'],
  ['还有什么能用来铺路？', '把云朵拖下来铺成路，\n再点出发。'],
  ['脚下的地板好像有机关', '把两边的地板滑向中间，\n再点出发。'],
];

export const texts: LevelWords = (level) => {
  const [task, gameTip] = words[level - 1];
  return { task, gameTip, successTip: ['小羊回到妈妈身边啦！', '一家团圆，真好！', '这办法谁想得到！'] };
};
