import type { LevelWords } from '../../../core/catalogue/levelRecords';
import { hasArrows } from './chase';
import { type Lesson, lessons } from './lessons';
import type { HunterLevel } from './level';
import { animals, people, roles, rolesOf, type Trick, trickOf } from './roles';

const one = (hunter: string) => `${animals.has(hunter) ? '一只' : '一个'}${hunter}`;

const arrowsOf = () => '箭头只管伙伴，管不住对方';

/** Who is on whose side is named where only one or two stand there, or another trick's hunters were just the hunted. */
const lessonWords: Readonly<Record<Lesson, (runner: string, them: string, hunter: string) => string>> = {
  slip: (runner, them) => `围住${runner}！${them}挨着空出口就会溜走`,
  post: () => '伙伴也能站到出口上，把路堵死',
  exits: (_, them) => `出口有两个，别让${them}挨着空的`,
  arrows: arrowsOf,
  water: (runner) => `追不上？把${runner}拖进水里！`,
  call: (_runner, _them, hunter) => `快速点两下空地，叫来${one(hunter)}`,
};

/** What is said of a trick once it is known. The tip tells it. */
const hints: Readonly<Record<Trick, (them: string) => string>> = {
  water: (them) => `追不上？换个办法对付${them}`,
  call: () => '人手不够？快叫帮手来',
};

/**
 * So long the plaque tells what else would come as a surprise: whom arrows bind, as one takes them for walls that hold both
 * sides, and how near the runner may come to a way out.
 */
const sayRules = 10;
const ruleOf = (level: number, mapInfo: readonly string[]) => {
  if (level === 1 || level > sayRules) return undefined;
  return hasArrows(mapInfo) ? arrowsOf() : '快围住！对方挨着空出口就会溜走';
};

const praises = {
  chase: ['太棒了，对方无路可逃啦！', '围得天衣无缝！', '配合得真默契！', '这下跑不掉啦！'],
  water: ['扑通！这下跑不掉啦！', '这招真聪明！', '追不上，就换个办法！', '扑通！真漂亮！'],
};

export const texts = (
  level: number,
  _prefabId?: number,
  board?: Pick<HunterLevel, 'mapInfo'>,
): ReturnType<LevelWords> => {
  const [hunter, runner] = roles[rolesOf(level)];
  const them = people.has(runner) ? '他' : '它';
  const trick = trickOf(level);
  const lesson = lessons[level];
  const task = lesson
    ? lessonWords[lesson](runner, them, hunter)
    : trick
      ? hints[trick](them)
      : ruleOf(level, board?.mapInfo ?? []);
  const gameTip = {
    chase:
      '沿着小路拖动伙伴，围得对方无路可走就赢！\n对方一挨着空出口，就会溜走。\n有箭头的路，伙伴只能顺着走，\n对方不受限制。',
    water: `${hunter}怎么追也追不上？\n按住${runner}，\n把${them}拖到水里去！`,
    call: `人手不够？\n在空地上快速点两下，\n就会多出${one(hunter)}！`,
  }[trick ?? 'chase'];
  return { successTip: praises[trick === 'water' ? 'water' : 'chase'], gameTip, ...(task && { task }) };
};
