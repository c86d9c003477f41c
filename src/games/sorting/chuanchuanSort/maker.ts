import { shapeOf } from '../../../kits/makers/stackSort';
import { makeStacks, type StackIdea, type StackPlan, stackLesson } from '../common/makers/stacks';
import { readStacks, type StackLevel } from '../common/stacks/board';
import { ChuanchuanSortLevelConfigJson } from './ChuanchuanSortLevelConfig.json';
import { stackThemeOf } from './looks';
import { themeOf } from './themes';

interface Course {
  idea: StackIdea;
  /** The level that shows it first. */
  from: number;
  /** Holders beyond one for each kind. */
  spare: number;
  /** With more kinds hardly a deal is fair. */
  most: number;
  /** Moves for each item, roughly. */
  pace: number;
}

const courses: readonly Course[] = [
  { idea: 'two', from: 4, spare: 2, most: 9, pace: 0.82 },
  { idea: 'one', from: 9, spare: 1, most: 4, pace: 0.8 },
  { idea: 'half', from: 17, spare: 2, most: 9, pace: 0.8 },
  { idea: 'runs', from: 27, spare: 1, most: 5, pace: 0.58 },
  { idea: 'clear', from: 38, spare: 2, most: 9, pace: 0.78 },
  { idea: 'buried', from: 50, spare: 2, most: 9, pace: 0.82 },
  { idea: 'room', from: 63, spare: 1, most: 5, pace: 0.66 },
  { idea: 'uneven', from: 77, spare: 1, most: 6, pace: 0.5 },
  { idea: 'deep', from: 91, spare: 2, most: 9, pace: 0.8 },
  { idea: 'tight', from: 104, spare: 0, most: 5, pace: 0.46 },
];

/** The first levels: one thing to do, then two, then a round of three. */
const lessons = () => [
  stackLesson('lift and drop', 3, '112', '221', ''),
  stackLesson('two alike move as one', 3, '244', '422', ''),
  stackLesson('each move frees the next place', 3, '331', '553', '115', ''),
];

/** Many meet this one before all others, in the midst of other games. */
const showcase = 108;
const shareOf = (level: number) => (level - 1) / (themeOf.length - 1);

/** Moves that a level should take: more and more, with a breather in each five. */
const lengthFor = (level: number) => (7 + 27 * shareOf(level) ** 0.8) * [0.8, 0.88, 0.96, 1.02, 1.08][level % 5];

/** Sizes whose board is tall enough to fill the screen, and whose items stay large. */
function sizesOf({ spare, most }: Course, level: number): Pick<StackPlan, 'kinds' | 'capacity'>[] {
  const { items, pitch } = stackThemeOf(themeOf[level - 1], level);
  const sizes = [];
  for (let kinds = 3; kinds <= Math.min(most, items.length); kinds++)
    for (let capacity = 4; capacity <= 8; capacity++) {
      const holders = kinds + spare;
      const height = capacity * pitch;
      const fits = holders > 5 ? height <= 450 : height >= (holders === 5 ? 380 : 260) && height <= 660;
      if (fits) sizes.push({ kinds, capacity });
    }
  return sizes;
}

/** A new idea comes twice, small and easy. Then the one that has waited longest and can be as long as the level. */
function planOf(level: number, before: readonly StackPlan[]): StackPlan {
  const fresh = level === showcase ? courses[0] : courses.find(({ from }) => from === level || from + 1 === level);
  const length = fresh ? Math.min(lengthFor(level), level === fresh.from + 1 ? 13 : 9) : lengthFor(level);
  const hardness = fresh ? 0.1 : 0.15 + 0.8 * shareOf(level) ** 0.7;
  const last = before.at(-1);
  const options = (fresh ? [fresh] : courses.filter(({ from }) => from < level)).flatMap((course) => {
    const waited = before.length - before.findLastIndex(({ idea }) => idea === course.idea);
    return sizesOf(course, level).map(({ kinds, capacity }) => ({
      plan: { idea: course.idea, kinds, capacity, hardness },
      off:
        Math.abs(course.pace * kinds * capacity - length) -
        0.5 * Math.min(waited, 18) +
        (kinds === last?.kinds && capacity === last.capacity ? 2 : 0),
    }));
  });
  return options.reduce((a, b) => (b.off < a.off ? b : a)).plan;
}

/** What the size of a board adds to its idea. */
function twistOf({ kinds, capacity }: StackPlan): string {
  if (kinds >= 7) return ', among seven kinds or more';
  return capacity >= 6 ? ', in tall holders' : '';
}

export function make(): Record<number, StackLevel> {
  const levels = lessons();
  const shapes = new Set(levels.map(({ stacks }) => shapeOf(readStacks(stacks))));
  const plans: StackPlan[] = [];
  for (let level = levels.length + 1, attempt = 0; level <= themeOf.length; attempt++) {
    const plan = planOf(level, plans);
    const choice = stackThemeOf(themeOf[level - 1], level).items.length;
    // The first kinds of a theme are told apart most easily.
    const made = makeStacks(`chuanchuanSort ${level} ${attempt}`, plan, Math.min(choice, Math.max(7, plan.kinds)));
    const shape = shapeOf(readStacks(made.stacks));
    if (shapes.has(shape)) continue;
    shapes.add(shape);
    plans.push(plan);
    levels.push({ ...made, idea: made.idea + twistOf(plan) });
    [level, attempt] = [level + 1, -1];
  }
  return Object.fromEntries(ChuanchuanSortLevelConfigJson.map(({ prefabId }, i) => [prefabId, levels[i]]));
}
