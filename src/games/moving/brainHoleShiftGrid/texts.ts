import type { LevelWords } from '../../../core/catalogue/levelRecords';
import type { ShiftGridLevel } from './board';

export const texts: LevelWords<ShiftGridLevel> = (_level, _prefabId, { guide, red = [] }) => ({
  successTip: ['你可真是个天才！', '一格也没落下！', '这条路走得真妙！'],
  // Where the hand leads to the first of several numbers, players may be new to the game.
  ...(guide && red.length > 1 && { task: `一笔走满格子，第${guide + 1}格正好是${guide + 1}` }),
});
