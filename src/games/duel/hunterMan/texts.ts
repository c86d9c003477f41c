import type { LevelWords } from '../../../core/catalogue/levelRecords';
import { hasArrows } from './chase';
import type { HunterLevel } from './level';
import { animals, firstOf, people, roles, rolesOf, type Trick, trickOf } from './roles';

/** What the sentence over the board says: all of a trick where it is new, later only a hint. The tip tells it. */
const taskOf = (trick: Trick, level: number, them: string) => {
  if (trick === 'water') return level === firstOf.water ? `追不上？把${them}拖进水里！` : `追不上？换个办法对付${them}`;
  return level === firstOf.call ? '快速点两下空地，叫来帮手' : '人手不够？快叫帮手来';
};

/**
 * So long the plaque tells what else would come as a surprise: whom arrows bind, as one takes them for walls that hold both
 * sides, and how near the runner may come to a way out.
 */
const sayRules = 10;
const ruleOf = (level: number, mapInfo: readonly string[]) => {
  if (level === 1 || level > sayRules) return undefined;
  return hasArrows(mapInfo) ? '箭头只管伙伴，管不住对方' : '快围住！对方挨着空出口就会溜走';
};

const textsOf = (level: number, mapInfo: readonly string[] = []) => {
  const [hunter, runner] = roles[rolesOf(level)];
  const trick = trickOf(level);
  if (!trick) {
    const task = ruleOf(level, mapInfo);
    return {
      ...(task && { task }),
      gameTip:
        '沿着小路拖动伙伴，围得对方无路可走就赢！\n对方一挨着空出口，就会溜走。\n有箭头的路，伙伴只能顺着走，\n对方不受限制。',
    };
  }
  const them = people.has(runner) ? '他' : '它';
  const gameTip =
    trick === 'water'
      ? `${hunter}怎么追也追不上？\n按住${runner}，\n把${them}拖到水里去！`
      : `人手不够？\n在空地上快速点两下，\n就会多出一${animals.has(hunter) ? '只' : '个'}${hunter}！`;
  return { gameTip, task: taskOf(trick, level, them) };
};

export const texts = (
  level: number,
  _prefabId?: number,
  board?: Pick<HunterLevel, 'mapInfo'>,
): ReturnType<LevelWords> => ({
  successTip: ['太棒了，对方无路可逃啦！', '围得天衣无缝！', '配合得真默契！', '这下跑不掉啦！'],
  ...textsOf(level, board?.mapInfo),
});
