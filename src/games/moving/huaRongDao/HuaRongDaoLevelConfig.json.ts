/*
 * Registers the two levels of game type 172 with their texts.
 */
import type { GameList } from '../../../core/catalogue/GameList';
import { levelRecords } from '../../../core/catalogue/levelRecords';

const texts = [
  { successTip: '太厉害了！', gameTip: '先把大方块挪开，\n避开下面的长条方块，\n再一路滑到出口。' },
  { successTip: '惊为天人！', gameTip: '不断挪动小方块，腾出空位，\n让大方块一步一步靠近出口。' },
];

/**
 * Level 1 reads entry 0, so texts needs an entry for each level in the range.
 */
export const HuaRongDaoLevelConfigJson = levelRecords(
  { folder: 'huaRongDao' },
  '102001-102002',
  (level) => texts[level - 1],
);

export default {
  gameType: 172,
  icon: ['sun', '=slider', 'lion'],
  config: HuaRongDaoLevelConfigJson,
  task: '滑动方块，让大方块从出口离开',
} satisfies GameList;
