import type { Node } from '../../../engine';
import type { Stacks } from '../../../kits/stackSort/model';
import { readStacks, type StackLevel } from '../common/stacks/board';
import { stackLevel } from '../common/stacks/level';
import { ChuanchuanSortLevelConfigJson } from './ChuanchuanSortLevelConfig.json';
import { stackThemeOf } from './looks';
import { themeOf } from './themes';

/** Those that the main line and a festival have first. */
const borrowedFirst = [26273, 26221];
/** So many stand side by side in the strip below the board. */
const mostGuests = 5;

/** Nobody can be served a kind that never fills its holder. */
function isForGuests(stacks: Stacks, capacity: number): boolean {
  const items = stacks.flat();
  const kinds = [...new Set(items)];
  return kinds.length <= mostGuests && items.length === kinds.length * capacity;
}

export function chuanchuanSortLevel(data: StackLevel, number: number): Node {
  const level = ChuanchuanSortLevelConfigJson.findIndex(({ prefabId }) => prefabId === number) + 1;
  const stacks = readStacks(data.stacks);
  const theme = stackThemeOf(themeOf[level - 1], level, isForGuests(stacks, data.capacity));
  // Where no stack is full, only a count tells how much a holder takes.
  const isShowNum = stacks.every(({ length }) => length < data.capacity);
  return stackLevel(data, { ...theme, isShowNum }, 0, level === 1 || borrowedFirst.includes(number));
}
