import { type LevelTexts, levelRecords } from '../../../flow/levelRecords';
import { firstOf, roles, rolesOf, type Trick, trickOf } from './roles';

const gameType = 127;

/** What the sentence over the board says: all of a trick where it is new, later only a hint. The tip tells it. */
const taskOf = (trick: Trick, level: number) => {
  if (trick === 'water') return level === firstOf.water ? '追不上？把它拖进水里！' : '追不上？换个办法对付它';
  return level === firstOf.call ? '快速点两下空地，叫来帮手' : '人手不够？快叫帮手来';
};

const textsOf = (level: number) => {
  const [hunter, runner] = roles[rolesOf(level)];
  const trick = trickOf(level);
  if (!trick) return { gameTip: '拖动伙伴顺着箭头走，\n别让对方逃到出口，\n围得它无路可走就赢！' };
  const gameTip =
    trick === 'water'
      ? `${hunter}怎么追也追不上？\n按住${runner}，\n把它拖到水里去！`
      : `人手不够？\n在空地上快速点两下，\n就会多出一个${hunter}！`;
  return { gameTip, task: taskOf(trick, level) };
};

const texts: LevelTexts = (level) => ({
  successTip: '太棒了，它无路可逃啦！',
  ...textsOf(level),
  // These also stand in festival lists.
  ...(level >= 95 && level <= 112 && { gameType }),
});

export const HunterManLevelConfigJson = levelRecords(
  { folder: 'hunterMan' },
  '92001-92040,92051,92046-92050,92057,92052-92056,92070-92081,92084-92113,92082-92083,92041-92042,92044-92045,92058-92069,92114-92119',
  texts,
);

export default { gameType, config: HunterManLevelConfigJson, task: '顺着箭头围堵，别让它逃走' };
