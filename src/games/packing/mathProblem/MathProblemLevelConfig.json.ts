import type { GameList } from '../../../core/catalogue/GameList';
import { levelRecords } from '../../../core/catalogue/levelRecords';
import { slideMergeTip } from '../../../kits/slideMerge/tip';

const praises = ['天纵之才！', '你真厉害！', '永远的神！', '不可思议！', '堪称奇迹！'];
const highest = praises[4];

/** From the 31st level to the 144th, the first four of each ten earn the highest praise. */
const earnsHighest = (level: number) => level > 30 && level < 145 && (level - 1) % 10 < 4;
/** Festival lists borrow these. */
const isBorrowed = (prefabId: number) => prefabId > 82150 && prefabId < 82156;

export const MathProblemLevelConfigJson = levelRecords({ folder: 'mathProblem' }, '82001-82160', (level, prefabId) => ({
  successTip: earnsHighest(level) ? highest : praises[(level - 1) % praises.length],
  gameTip: slideMergeTip,
  ...(isBorrowed(prefabId) && { gameType: 99 }),
}));

export default {
  gameType: 99,
  icon: ['berry', 'grapes', 'cherries'],
  config: MathProblemLevelConfigJson,
  task: '滑动一个方块，撞上一样的',
} satisfies GameList;
