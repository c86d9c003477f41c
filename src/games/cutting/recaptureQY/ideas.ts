/** What a level is about. */
export type Idea = keyof typeof tasks;

/** For the plaque over the board. */
export const tasks = {
  /** One stroke after the other. */
  cut: '切开地面，救出朋友',
  /** Everybody gets a piece of their own. */
  alone: '切开地面，让大家各占一块',
  /** A captor is dragged into the water, then cuts follow. */
  drag: '拖走坏蛋，再切开地面',
  /** The target is brought to a better place first. */
  carry: '拖动朋友，再切开地面',
  /** Rubbing turns a captor into a friend. */
  rub: '擦一擦坏蛋，再切开地面',
  /** All captors come for a drink. */
  drink: '用饮料引开坏蛋，再切开地面',
  /** The ground is dragged from under the captors. */
  ground: '拖动地面，让坏蛋落水',
  /** The same, but the ground can be held only at its top. */
  handle: '按住地面顶部拖动，让坏蛋落水',
  /** A stroke with a corner. */
  corner: '停一停再转弯，一笔切两刀',
} as const;

const general = ['从水里切到水里，\n线别碰到任何人。', '先想好谁和谁要分开，\n再画线切开地面。'] as const;

const tips: Readonly<Record<Exclude<Idea, 'cut'>, string>> = {
  alone: '每人都要一块自己的地，\n切的时候别碰到他们。',
  drag: '脚下有虚线圈的坏蛋能拖，\n把它拖进水里。',
  carry: '脚下有虚线圈的朋友能拖，\n先带到安全的地方。',
  rub: '脚下有虚线圈的坏蛋能擦，\n来回擦擦，它就变成朋友。',
  drink: '点一下饮料，\n坏蛋都会跑过去喝。',
  ground: '按住地面拖动，\n朋友站稳，坏蛋落水。',
  handle: '按住地面顶部的圆环拖动，\n朋友站稳，坏蛋落水。',
  corner: '画线时在水里停一停，\n线就能转弯再切一刀。',
};

const first = 55;
const tricks: readonly Idea[] = ['drag', 'ground', 'drink', 'carry', 'rub', 'corner'];

/** Tricks come with the levels that have a sentence as a tip, three in ten. */
export function ideaOf(level: number): Idea {
  if (level < first) return level > 8 && level % 6 === 3 ? 'alone' : 'cut';
  const place = [0, 3, 7].indexOf((level - first) % 10);
  if (place >= 0) {
    const turn = 3 * Math.floor((level - first) / 10) + place;
    const trick = tricks[turn % tricks.length];
    return trick === 'ground' && level > 120 && Math.floor(turn / tricks.length) % 2 ? 'handle' : trick;
  }
  return level % 10 === 3 ? 'alone' : 'cut';
}

/** Early levels show their answer as a picture instead. */
export function tipOf(level: number): string | undefined {
  if (level < first) return undefined;
  const idea = ideaOf(level);
  return idea === 'cut' ? general[level % 2] : tips[idea];
}
