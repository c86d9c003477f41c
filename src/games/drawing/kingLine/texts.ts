/*
 * Chooses the words for a level from what its board contains: a board with rows is watered in one
 * stroke, any other joins pairs. Late levels get an answer in words, built from the stored order
 * or the starting cell.
 */
import type { LevelWords } from '../../../core/catalogue/levelRecords';
import type { KingBoard, PairsBoard } from './boards';
import { pairNames } from './boards';

const changes = {
  egg: '双击鸡蛋，它会变成小鸡。',
  seedling: '双击幼苗，它会长成胡萝卜。',
  gift: '双击礼盒，它会变成骨头。',
};
const tryAgain = '想好顺序，多试几次。';
/** Up to here the picture of the tip says it all. */
const hintless = 10;

/** The pairs are stored in an order in which they can be joined. */
function pairWords({ numbered, covered, disguise, firstKind }: PairsBoard, level: number) {
  // The disguise is checked first, then the numbers; bushes change just the task.
  if (disguise) return { task: '少了一个？双击变变看', gameTip: changes[disguise] };
  if (numbered) return { task: '连接相同的数字，别交叉', gameTip: '按数字从小到大的顺序连，\n线不要交叉。' };
  // The names wrap round the list, as the second pair may run past its end.
  const [first, second] = [0, 1].map((pair) => pairNames[(firstKind + pair) % pairNames.length]);
  return {
    task: covered ? '拖开草丛，再连好每一对' : '给动物连上食物，别交叉',
    ...(level > 25 ? { gameTip: tryAgain, gameAnswer: `先连${first}，再连${second}。` } : { gameTip: '' }),
  };
}

export const texts: LevelWords<KingBoard> = (level, _prefabId, board) => {
  const successTip = ['全都连上啦，你就是连线之王！', '线走得真漂亮！', '每一步都算好了！', '一个也没落下！'];
  if (!('rows' in board)) return { successTip, ...pairWords(board, level) };
  // A '?' in the rows marks ice.
  if (board.rows.join('').includes('?'))
    return { successTip, task: '双击化冰，再一笔浇完', gameTip: '双击冰块，它会变成幼苗。' };
  const task = '一笔浇遍所有的幼苗';
  if (level <= hintless) return { successTip, task, gameTip: '' };
  // A grid board past level 10 must have its begin set.
  const [row, column] = board.begin!;
  return { successTip, task, gameTip: tryAgain, gameAnswer: `从第${row}行第${column}列出发。` };
};
