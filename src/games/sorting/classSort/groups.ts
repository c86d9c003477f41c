const joining = (item: string) => ({ task: `一样的${item}才能接在一起` });

/** What there is to do in each group. */
export const groupTexts = {
  gems: joining('宝石'),
  fruit: joining('水果'),
  beads: joining('珠子'),
  coins: joining('钱币'),
  birds: { task: '让同样的鸟停在一盏灯上' },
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
