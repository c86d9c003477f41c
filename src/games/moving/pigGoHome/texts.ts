/*
 * Picks the praise for a won level by its number, counted from 1 to 10.
 */
import type { LevelWords } from '../../../core/catalogue/levelRecords';

const praise = [
  '小猪都进圈啦！',
  '排得真整齐！',
  '先后顺序，你最拿手！',
  '大灰狼白等一场！',
  '挤一挤，全都有地方！',
  '一只也没落下，真棒！',
  '又让大灰狼扑了个空！',
  '这么难排，都难不倒你！',
  '严丝合缝，佩服佩服！',
  '你就是最棒的牧场主！',
];

export const texts: LevelWords = (level) => ({ successTip: praise[level - 1] });
