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

/** Their tip names free places as well. */
const free: readonly Theme[] = ['drinks', 'pencils'];

/** The other themes take turns, the first of them as unlike each other as can be. */
const round: readonly Theme[] = [
  'grill',
  'bangles',
  'passengers',
  'flowers',
  'haws',
  'koi',
  'beads',
  'chocolate',
  'ingots',
  'dumplings',
  'gems',
  'tourists',
  'dried',
  'firecrackers',
  'plants',
  'copybooks',
  'staff',
];

const inRuns = (themes: readonly Theme[], run: number, levels: number) =>
  Array.from({ length: levels }, (_, i) => themes[Math.floor(i / run) % themes.length]);

/** By level, counted from 0. The late levels need many kinds, which the themes in colours have. */
export const themeOf: readonly Theme[] = [
  ...inRuns(round, 3, 12),
  ...inRuns([...round.slice(4), ...round.slice(0, 4)], 4, 116),
  ...inRuns(free, 5, 10),
  ...inRuns([...round.slice(-1), ...round.slice(0, -1)], 5, 170),
  ...inRuns(['gems', 'koi', 'dumplings'], 4, 12),
  ...inRuns(['firecrackers'], 5, 5),
];

/** Short lines: the tip window breaks those of more than 13 signs. */
export function tipOf(theme: Theme): string {
  const [holder, measure, item] = words[theme];
  const lift = measure === '队' ? '带走排头的' : '拿起顶上的';
  const drop = free.includes(theme) ? '的同类或空位，' : '，和同类放一起，';
  return `点${holder}，${lift}${item}，\n再点另一${measure}${drop}\n注意看还放得下几个。`;
}
