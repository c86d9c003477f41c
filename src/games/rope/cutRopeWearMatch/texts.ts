/*
 * Gives each level its task and its praise. `level` counts from 1, so a sixth level would need a
 * sixth praise.
 */
import type { LevelWords } from '../../../core/catalogue/levelRecords';
import type { WearLevel } from './level';

const praises = ['真好看！', '搭配得真棒！', '好眼光！', '一件也没穿错！', '你是搭配大师！'];

export const texts: LevelWords<WearLevel> = (level, _prefabId, board) => {
  const { landings } = board;
  return {
    successTip: praises[level - 1],
    task: level === 2 ? `只能换${landings}件，后穿的才算数` : `照着图板穿，只能换${landings}件`,
  };
};
