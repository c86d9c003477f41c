import type { LevelTexts } from '../../../flow/catalogue/levelRecords';
import { firstOf, roles, rolesOf, type Trick, trickOf } from './roles';

/** What the sentence over the board says: all of a trick where it is new, later only a hint. The tip tells it. */
const taskOf = (trick: Trick, level: number) => {
  if (trick === 'water') return level === firstOf.water ? '追不上？把它拖进水里！' : '追不上？换个办法对付它';
  return level === firstOf.call ? '快速点两下空地，叫来帮手' : '人手不够？快叫帮手来';
};

const textsOf = (level: number) => {
  const [hunter, runner] = roles[rolesOf(level)];
  const trick = trickOf(level);
  if (!trick)
    return { gameTip: '拖动伙伴沿着小路走，\n若有箭头，只拦伙伴，\n别让对方逃到出口，\n围得它无路可走就赢！' };
  const gameTip =
    trick === 'water'
      ? `${hunter}怎么追也追不上？\n按住${runner}，\n把它拖到水里去！`
      : `人手不够？\n在空地上快速点两下，\n就会多出一个${hunter}！`;
  return { gameTip, task: taskOf(trick, level) };
};

export const texts: LevelTexts = (level) => ({ successTip: '太棒了，它无路可逃啦！', ...textsOf(level) });
