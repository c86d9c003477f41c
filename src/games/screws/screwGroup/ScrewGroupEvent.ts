import { isFinished, isSorted, type StackRules } from '../../../kits/stackSort/model';

export enum ScrewColorType {
  None,
  Cheng,
  Hong,
  Huang,
  Lan,
  LanLv,
  Lv,
  Qing,
  YanHong,
  Zi,
  ZiHong,
}

/** The skin of each colour. */
export const ScrewSkinArr = [
  'cheng',
  'cheng',
  'hong',
  'huang',
  'lan',
  'lanlv',
  'lv',
  'qing',
  'yanhong',
  'zi',
  'zihong',
] as const;

/** The nuts that fill a container. */
export const SGContainerMaxNum = 4;

export const nutRules: StackRules = {
  capacity: SGContainerMaxNum,
  isClosed: (stack) => isFinished(stack, SGContainerMaxNum),
  isWon: isSorted,
};

export interface NutLevel {
  /** The colours on each post, from the bottom up. */
  stacks: number[][];
  seconds: number;
  idea: string;
  solution: string[];
}
