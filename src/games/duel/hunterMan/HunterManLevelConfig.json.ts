import { type LevelTexts, levelRecords } from '../../../flow/levelRecords';
import { roles, rolesOf, trickOf } from './roles';

const gameType = 127;

/** The tip and the sentence over the board. A trick is hinted at there, the tip tells it. */
const textsOf = (level: number) => {
  const [hunter, runner] = roles[rolesOf(level)];
  switch (trickOf(level)) {
    case 'water':
      return {
        gameTip: `${hunter}怎么追也追不上？\n按住${runner}，\n把它拖到水里去！`,
        task: '追不上？换个办法对付它',
      };
    case 'call':
      return { gameTip: `人手不够？\n在空地上快速点两下，\n就会多出一个${hunter}！`, task: '人手不够？快叫帮手来' };
    default:
      return { gameTip: '拖动追捕者，顺着箭头走一步，\n轮流行动，别让对方逃到出口。\n围得它无路可走就赢啦！' };
  }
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
