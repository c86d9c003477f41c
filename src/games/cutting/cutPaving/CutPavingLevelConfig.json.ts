/*
 * Lists the levels of the game with their texts, and its catalogue entry.
 */
import type { GameList } from '../../../core/catalogue/GameList';
import { levelRecords } from '../../../core/catalogue/levelRecords';
import { praises } from '../../../core/catalogue/praises';

/** Levels after which this game recommends itself. */
const pushed = [171, 174, 181, 184, 191, 194];

/**
 * Levels follow the order of these ranges, not the size of the numbers: level 51 is 30071. Moving
 * a range shifts every level number after it, also those in pushed.
 */
export const CutPavingLevelConfigJson = levelRecords(
  { folder: 'cutPaving' },
  '30081-30090,30101-30125,30131-30135,30151-30160,30071-30080,30126-30130,30136-30150,30161-30175,30181-30185,30191-30200,30186-30190,30176-30180,30201-30285,30326-30340,30346-30350,30341-30345,30351-30375',
  (level, prefabId) => ({
    // The number's last digit counts, from 1 to 0.
    successTip: praises[(prefabId + 9) % 10],
    gameTip: '仔细观察地面形状，选择合适角度切割上方土层。',
    ...(pushed.includes(level) && { push: 31 }),
  }),
);

export default {
  gameType: 31,
  title: '切土铺路',
  icon: ['leaf', '=soil', 'monkey-face'],
  config: CutPavingLevelConfigJson,
  task: '切开泥土，把缺口填平',
} satisfies GameList;
