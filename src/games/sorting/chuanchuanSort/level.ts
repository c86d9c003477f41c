import type { Node } from '../../../engine';
import { readStacks, type StackLevel } from '../common/stacks/board';
import { stackLevel } from '../common/stacks/level';
import { ChuanchuanSortLevelConfigJson } from './ChuanchuanSortLevelConfig.json';
import { stackThemeOf } from './looks';
import { themeOf } from './themes';

/** The one that the main line has first. */
const mainLineFirst = 26273;

export function chuanchuanSortLevel(data: StackLevel, number: number): Node {
  const level = ChuanchuanSortLevelConfigJson.findIndex(({ prefabId }) => prefabId === number) + 1;
  const theme = stackThemeOf(themeOf[level - 1], level);
  // Where no stack is full, only a count tells how much a holder takes.
  const isShowNum = readStacks(data.stacks).every(({ length }) => length < data.capacity);
  return stackLevel(data, { ...theme, isShowNum }, level, level === 1 || number === mainLineFirst);
}
