const joining = (item: string) => ({
  task: `把${item}拖到同色牌子下`,
  gameTip: `拖动${item}，下面的会跟着走，\n它只能接在同类的下面，\n每串要和上面牌子的颜色一样。`,
});

/** What the levels of each group say. */
export const groupTexts = {
  gems: joining('宝石'),
  fruit: joining('水果'),
  beads: joining('珠子'),
  coins: joining('钱币'),
  birds: {
    task: '让同样的鸟停在一盏灯上',
    gameTip: '点路灯，叫起最外面的小鸟，\n再点另一盏，飞到同伴那里，\n同样的鸟要停在一盏灯上。',
  },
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
