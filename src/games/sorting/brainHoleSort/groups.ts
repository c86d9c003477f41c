const skewers = (item: string) => ({ task: `把一样的${item}串成一串`, measure: '根' });
const boxes = (item: string) => ({ task: `放完${item}，四边一样多` });
const hats = { task: '把一样的帽子叠到一起' };
const cones = { task: '一个甜筒装一种口味' };
const chains = (item: string) => ({ task: `一样的${item}才能接在一起` });
const troughs = { task: '给动物倒满它要的颜色' };

/** What there is to do in each group, and how its stacks are counted. */
export const groupTexts = {
  balls: chains('球'),
  sneakers: chains('球鞋'),
  fruit: skewers('水果'),
  grill: skewers('烤串'),
  sweets: skewers('美食'),
  oden: skewers('小吃'),
  greens: skewers('蔬菜'),
  seafood: skewers('海鲜'),
  bakery: skewers('面包'),
  beads: skewers('珠子'),
  jellyfish: { task: '让一样的水母排成一串', measure: '根' },
  cones,
  hats,
  fewHats: hats,
  players: { task: '让同队的球员排成一队', measure: '队' },
  oranges: boxes('橘子'),
  apples: boxes('苹果'),
  lychees: boxes('荔枝'),
  buns: boxes('包子'),
  juice: { task: '给客人倒满他要的颜色' },
  juices: { task: '给两位客人各倒一杯' },
  troughs,
  threeSteps: troughs,
} as const;
export type Group = keyof typeof groupTexts;
export const measureOf = (group: Group): string => ({ measure: '个', ...groupTexts[group] }).measure;

/** Each group with the last level of its run. */
const runs: readonly (readonly [Group, number])[] = [
  ['balls', 6],
  ['fruit', 10],
  ['sneakers', 13],
  ['beads', 15],
  ['players', 20],
  ['grill', 30],
  ['sweets', 40],
  ['oden', 50],
  ['greens', 60],
  ['oranges', 65],
  ['apples', 70],
  ['lychees', 75],
  ['buns', 80],
  ['juice', 85],
  ['juices', 90],
  ['seafood', 96],
  ['jellyfish', 99],
  ['cones', 106],
  ['hats', 109],
  ['fewHats', 110],
  ['bakery', 118],
  ['fruit', 125],
  ['cones', 130],
  ['troughs', 136],
  ['threeSteps', 137],
  ['troughs', 150],
  ['seafood', 157],
  ['grill', 165],
];

export const firstPrefab = 26001;
const firstOf = (run: number): number => (run ? runs[run - 1][1] + 1 : 1);
export const firstLevelOf = (group: Group): number => firstOf(runs.findIndex(([own]) => own === group));
export const groupOf = (level: number): Group => runs.find(([, last]) => level <= last)![0];

/** A group's looks come one after the other. */
export function lookAt<T>(looks: readonly (() => T)[], level: number): T {
  const run = runs.findIndex(([, last]) => level <= last);
  return looks[(level - firstOf(run)) % looks.length]();
}
