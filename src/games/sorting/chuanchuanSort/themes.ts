/** What is sorted, and how its tip names it: what holds the items, its measure word, and the items. */
const words = {
  grill: ['竹签', '根', '烤串'],
  haws: ['竹签', '根', '糖葫芦'],
  beads: ['绳子', '根', '珠子'],
  chocolate: ['竹签', '根', '巧克力'],
  ingots: ['红绳', '根', '元宝'],
  koi: ['钓线', '根', '锦鲤'],
  dumplings: ['盘架', '个', '饺子'],
  firecrackers: ['红绳', '根', '鞭炮'],
  gems: ['链子', '条', '宝石'],
  flowers: ['花枝', '根', '花朵'],
  plants: ['花盆', '个', '植物'],
  drinks: ['饮料塔', '座', '饮料'],
  pencils: ['铅笔', '支', '笔杆'],
  passengers: ['队伍', '队', '乘客'],
  bangles: ['手臂', '条', '手环'],
  dried: ['竹签', '根', '干货'],
  tourists: ['队伍', '队', '游客'],
  copybooks: ['书架', '个', '字帖'],
  staff: ['队伍', '队', '员工'],
} as const;
export type Theme = keyof typeof words;

/** Themes in the order of the levels, each with how many follow one another. */
const runs: readonly (readonly [Theme, number])[] = [
  ['grill', 20],
  ['haws', 10],
  ['beads', 15],
  ['chocolate', 10],
  ['ingots', 5],
  ['koi', 5],
  ['dumplings', 5],
  ['firecrackers', 5],
  ['gems', 10],
  ['flowers', 10],
  ['grill', 20],
  ['plants', 13],
  ['drinks', 5],
  ['pencils', 5],
  ['passengers', 12],
  ['bangles', 12],
  ['dried', 13],
  ['tourists', 12],
  ['copybooks', 12],
  ['haws', 14],
  ['staff', 12],
  ['grill', 20],
  ['beads', 12],
  ['flowers', 12],
  ['chocolate', 12],
  ['gems', 12],
  ['koi', 12],
  ['passengers', 10],
  ['dumplings', 5],
  ['firecrackers', 5],
];

/** By level, counted from 0. */
export const themeOf: readonly Theme[] = runs.flatMap(([theme, count]) => Array<Theme>(count).fill(theme));

/** Their tip names free places as well. */
const free: readonly Theme[] = ['drinks', 'pencils'];

/** Short lines: the tip window breaks those of more than 13 signs. */
export function tipOf(theme: Theme): string {
  const [holder, measure, item] = words[theme];
  const lift = measure === '队' ? '带走排头的' : '拿起顶上的';
  const drop = free.includes(theme) ? '的同类或空位，' : '，和同类放一起，';
  return `点${holder}，${lift}${item}，\n再点另一${measure}${drop}\n注意看还放得下几个。`;
}
