/*
 * Picks a level's praise by its number, counted from 1, and names the starting corner in its hint.
 */
import type { LevelWords } from '../../../core/catalogue/levelRecords';
import type { MoveBlockLevel } from './level';

const praise = ['真不错！', '好眼力！', '干得漂亮！', '太厉害了！', '拼图大师！'];

export const texts: LevelWords<MoveBlockLevel> = (level, _prefabId, board) => ({
  successTip: praise[level - 1],
  gameTip: `从${board.corner}开始分离拼图块。`,
});
