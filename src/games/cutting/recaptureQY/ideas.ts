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
  corner: '水里停一停再转弯，救出朋友',
} as const;

/** Of two hints for all levels that are only cut, and of what others let the player do besides. */
const general = ['从水里切到水里，\n线别碰到任何人。', '先想好谁和谁要分开，\n再画线切开地面。'] as const;
const tips: Readonly<Partial<Record<Idea, string>>> = {
  drag: '脚下有虚线圈的坏蛋能拖，\n把它拖进水里。',
  carry: '脚下有虚线圈的朋友能拖，\n先带到安全的地方。',
  rub: '脚下有虚线圈的坏蛋能擦，\n来回擦擦，它就变成朋友。',
  ground: '按住地面拖动，\n朋友站稳，坏蛋落水。',
  handle: '按住地面顶部的圆环拖动，\n朋友站稳，坏蛋落水。',
};

/** What a general hint leaves out. */
export const answers: Readonly<Partial<Record<Idea, string>>> = {
  alone: '每位都要一块自己的地。',
  drink: '点一下饮料，坏蛋都会跑过去喝。',
  corner: '在水里停一停，线就能转弯。',
};

/** Earlier levels show their answer as a picture; later ones have a sentence too. */
export const firstWithTip = 55;

/**
 * The main line plays the levels before that one with many other games between them. So they rise as fast as the whole
 * list: each is made as the level named here.
 */
const models = [
  1, 2, 3, 4, 5, 9, 12, 8, 85, 10, 32, 55, 40, 83, 48, 81, 13, 43, 69, 58, 93, 120, 97, 62, 25, 26, 73, 84, 65, 104, 68,
  123, 72, 114, 131, 167, 135, 163, 158, 153, 151, 142, 160, 169, 145, 210, 213, 168, 187, 192, 189, 234, 243, 257,
];
export const modelOf = (level: number): number => models[level - 1] ?? level;
export const isModel = (level: number): boolean => models.includes(level);

const tricks: readonly Idea[] = ['drag', 'ground', 'drink', 'carry', 'rub', 'corner'];

/** Three in ten are tricks. */
function planOf(level: number): Idea {
  if (level < firstWithTip) return level === 9 ? 'alone' : 'cut';
  const place = [0, 3, 7].indexOf((level - firstWithTip) % 10);
  if (place >= 0) {
    const turn = 3 * Math.floor((level - firstWithTip) / 10) + place;
    const trick = tricks[turn % tricks.length];
    return trick === 'ground' && level > 120 && Math.floor(turn / tricks.length) % 2 ? 'handle' : trick;
  }
  return level % 10 === 3 ? 'alone' : 'cut';
}
export const ideaOf = (level: number): Idea => planOf(modelOf(level));

export function tipOf(level: number): string | undefined {
  if (level < firstWithTip) return undefined;
  return tips[ideaOf(level)] ?? general[level % 2];
}
