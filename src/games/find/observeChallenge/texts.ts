/*
 * Chooses a level's words: praises take turns through level 20 and stay on the first afterwards,
 * while the task follows from which key the board has.
 */
import type { LevelWords } from '../../../core/catalogue/levelRecords';
import { praises } from '../../../core/catalogue/praises';

function taskOf(board: object): string {
  if ('pens' in board) return '点笔或夹子，移走所有的笔';
  if ('zippers' in board) return '点拉头，拉开所有拉链';
  return 'trapped' in board ? '从上往下全拿走，救出小动物' : '从最上面开始，全部拿走';
}

export const texts: LevelWords<object> = (level, _prefabId, board) => ({
  successTip: praises[level > 20 ? 0 : (level - 1) % praises.length],
  gameTip: '从最上层、没被挡住的物品开始，依次点击把它们拿走。',
  task: taskOf(board),
});
