const stackTip = (holder: string, measure: string, item: string, last = '注意看还放得下几个。') =>
  `点${holder}，拿起顶上的${item}，\n再点另一${measure}，和同类放一起，\n${last}`;
const skewers = (item: string) => ({ task: `把一样的${item}串成一串`, gameTip: stackTip('签子', '根', item) });
const boxes = (item: string) => ({
  task: `放完${item}，四边一样多`,
  gameTip: `把中间的${item}都放进盒子，\n角上的盒子两边都算，\n角上的${item}也能挪走。`,
});
const hats = (most: string) => ({
  task: '把一样的帽子叠到一起',
  gameTip: stackTip('帽架', '个', '帽子', `每个帽架最多放${most}顶。`),
});
const troughTask = '给动物倒满它要的颜色';

/** What the levels of each group say. */
export const groupTexts = {
  balls: {
    task: '把球拖到同样的牌子下',
    gameTip: '拖动一个球，下面的会跟着走，\n它只能接在一样的球下面，\n每列要和顶上的牌子一样。',
  },
  sneakers: {
    task: '把球鞋拖到同色牌子下',
    gameTip: '拖动球鞋，下面的会跟着走，\n它只能接在同色的鞋下面，\n每列要和顶上的颜色一样。',
  },
  fruit: skewers('水果'),
  grill: skewers('烤串'),
  sweets: skewers('美食'),
  oden: skewers('小吃'),
  greens: skewers('蔬菜'),
  seafood: skewers('海鲜'),
  bakery: skewers('面包'),
  beads: skewers('珠子'),
  jellyfish: { task: '让一样的水母排成一串', gameTip: stackTip('海草', '根', '水母') },
  cones: { task: '一个甜筒装一种口味', gameTip: stackTip('甜筒', '个', '雪球', '每个甜筒最多放10个球。') },
  hats: hats('10'),
  fewHats: hats('7'),
  players: {
    task: '让同队的球员排成一队',
    gameTip: '点一队，带走最外面的球员，\n再点另一队，排到队友后面，\n注意看每队还站得下几个。',
  },
  oranges: boxes('橘子'),
  apples: boxes('苹果'),
  lychees: boxes('荔枝'),
  buns: boxes('包子'),
  juice: {
    task: '给客人倒满他要的颜色',
    gameTip: '点右边的瓶子，再点杯子，\n只能倒进客人要的颜色，\n别的颜色先倒去其他瓶子。',
  },
  juices: {
    task: '给两位客人各倒一杯',
    gameTip: '点右边的瓶子，再点杯子，\n两个杯子各要一种颜色，\n倒空的瓶子可以放别的颜色。',
  },
  troughs: {
    task: troughTask,
    gameTip: '点下面的桶，再点上面的水槽，\n每个水槽只要牌子上的颜色，\n别的颜色先倒去其他桶。',
  },
  threeSteps: {
    task: troughTask,
    gameTip: '先把第1桶倒进右边的水槽，\n再把第2桶倒进左边的水槽，\n再把第3桶倒进左边的水槽。',
  },
} as const;
export type Group = keyof typeof groupTexts;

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
