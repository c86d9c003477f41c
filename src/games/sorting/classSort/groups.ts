import { chainTexts, stackTip } from '../common/tips';

/** What there is to do in each group. */
export const groupTexts = {
  gems: chainTexts('宝石', '牌子'),
  fruit: chainTexts('水果', '牌子'),
  beads: chainTexts('珠子', '牌子'),
  coins: chainTexts('钱币', '牌子'),
  birds: { task: '让同样的鸟停在一盏灯上', gameTip: stackTip('路灯', '盏', '鸟') },
} as const;
export type Group = keyof typeof groupTexts;

/** Each group with the last level of its run. */
const runs: readonly (readonly [Group, number])[] = [
  ['gems', 5],
  ['birds', 15],
  ['fruit', 20],
  ['beads', 36],
  ['fruit', 42],
  ['gems', 54],
  ['coins', 60],
];

export const firstPrefab = 26601;
export const groupOf = (level: number): Group => runs.find(([, last]) => level <= last)![0];
