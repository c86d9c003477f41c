/*
 * Cuts the level numbers 1 to 165 into consecutive runs and gives each run to a group, which
 * decides the wording, the counting word and the choice of looks. A run stores just its last
 * level; its start follows from the run before it, so the table must stay in ascending order. A
 * group may own several runs, as fruit does.
 */
import { chainTexts, stackTip } from '../common/tips';

const skewers = (item: string) => ({
  task: `把一样的${item}串成一串`,
  gameTip: stackTip('签子', '根', item),
  measure: '根',
});
const boxes = (item: string) => ({
  task: `放完${item}，四边一样多`,
  gameTip: `把中间的${item}都放进盒子，\n角上的盒子两边都算，也能挪走。`,
});
const hats = (most: number) => ({
  task: '把一样的帽子叠到一起',
  gameTip: stackTip('帽架', '个', '帽子', `每个最多${most}顶。`),
});
const troughTask = '给动物倒满它要的颜色';

/** What the levels of each group say, and how its stacks are counted. */
export const groupTexts = {
  balls: chainTexts('球', '牌子'),
  // In the main line many levels lie between the balls and these.
  sneakers: { ...chainTexts('球鞋', '牌子'), task: '同样的鞋才能接，还要对上牌子' },
  fruit: skewers('水果'),
  grill: { ...skewers('烤串'), task: '把一样的烤串穿在一起' },
  sweets: skewers('美食'),
  oden: skewers('小吃'),
  greens: skewers('蔬菜'),
  seafood: skewers('海鲜'),
  bakery: skewers('面包'),
  beads: skewers('珠子'),
  jellyfish: { task: '让一样的水母排成一串', gameTip: stackTip('海草', '根', '水母'), measure: '根' },
  cones: { task: '一个甜筒装一种口味', gameTip: stackTip('甜筒', '个', '冰淇淋球', '每个最多10个球。') },
  hats: hats(10),
  fewHats: hats(7),
  players: {
    task: '让同队的球员排成一队',
    gameTip: '点一队，带走最外面的球员，\n排到队友后面，注意还站得下几个。',
    measure: '队',
  },
  oranges: boxes('橘子'),
  apples: boxes('苹果'),
  lychees: boxes('荔枝'),
  buns: boxes('包子'),
  juice: {
    task: '给客人倒满他要的颜色',
    gameTip: '点右边的瓶子，再点左边的杯子，\n别的颜色先倒去其他瓶子。',
  },
  juices: {
    task: '给两位客人各倒一杯',
    gameTip: '两个杯子各要一种颜色，\n倒空的瓶子可以放别的颜色。',
  },
  troughs: {
    task: troughTask,
    gameTip: '点下面的桶，再点上面的水槽，\n别的颜色先倒去其他桶。',
  },
  threeSteps: {
    task: troughTask,
    gameTip: '先把第1桶倒进右边的水槽，\n再把第2桶倒进左边的水槽，\n再把第3桶倒进左边的水槽。',
  },
} as const;
export type Group = keyof typeof groupTexts;
/**
 * The spread comes second, so a group's own measure replaces the default: fruit gives 根, hats keep
 * 个.
 */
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
/**
 * Run 0 starts at level 1; run 1 starts at 7, one after the 6 that ends run 0.
 */
const firstOf = (run: number): number => (run ? runs[run - 1][1] + 1 : 1);
/**
 * Finds the group's earliest run: troughs give 131, although they come back at 138.
 */
export const firstLevelOf = (group: Group): number => firstOf(runs.findIndex(([own]) => own === group));
/**
 * A level above 165 has no run and throws here.
 */
export const groupOf = (level: number): Group => runs.find(([, last]) => level <= last)![0];

/** A group's looks come one after the other. */
export function lookAt<T>(looks: readonly (() => T)[], level: number): T {
  const run = runs.findIndex(([, last]) => level <= last);
  // Counts from the start of the current run, not of the group, and wraps round: level 119 opens
  // the second fruit run and gets look 0 again. Just the chosen look is built.
  return looks[(level - firstOf(run)) % looks.length]();
}
