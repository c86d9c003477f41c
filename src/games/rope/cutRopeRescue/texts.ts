/*
 * Builds a level's praise, task and tip from its number and board. For the task the first trait
 * that fits wins, so the order of the tests is their rank. The tip strings the board's steps
 * together: told words a single step, and which tells two pieces of one role apart.
 */
import type { LevelWords } from '../../../core/catalogue/levelRecords';
import { type CutRopeLevel, colourOf, type RopedBoard, type Step } from './things';

const praises = [
  '救援成功！',
  '好刀法！',
  '真聪明！',
  '干净利落！',
  '太厉害了！',
  '有惊无险！',
  '想得真周到！',
  '一点也难不倒你！',
  '真有你的！',
  '完美！',
];

function taskOf(board: CutRopeLevel): string {
  if (board.kind === 'hanging') return board.gated ? '一笔割断全部绳子，当心地刺' : '一笔割断全部绳子，别被追上';
  if (board.kind === 'barbecue') return '食物放上烤架，炸弹别掉下来';
  const has = (wanted: string) => board.pieces.some(([role]) => role === wanted);
  if (has('bewitched')) return '双击解除魔法，再救下来';
  if (has('ghost')) return '幽灵一划就散，救下小伙伴';
  // Compared with undefined, because 0 is a valid middle for the trapdoor.
  if (board.pit !== undefined) return '用双指或鼠标滚轮开合地板';
  if (board.hatch !== undefined) return '先拖开盖子，请英雄帮忙';
  if (board.swings) return '荡起来，看准时机再割';
  if (board.place === 'sea') return '让小鸭浮上水面，躲开水雷';
  return board.spikes?.length ? '救下小伙伴，躲开尖刺和坏蛋' : '割断绳子，只救小伙伴';
}

/** Which of two it is, by where it hangs at the start. */
function which({ pieces }: RopedBoard, index: number): string {
  const [role, x, y] = pieces[index];
  const other = pieces.find(([its], i) => its === role && i !== index);
  if (!other) return '';
  // Less than 100 apart sideways, height decides: at y 300 against 100 this one is the upper.
  if (Math.abs(other[1] - x) < 100) return other[2] > y ? '下面的' : '上面的';
  return other[1] > x ? '左边的' : '右边的';
}

/**
 * The text begins with one separator, which tipOf cuts off for the first step. A cut that follows
 * a cut gets the short separator and drops the verb.
 */
function told(board: RopedBoard, [what, index]: Step, i: number): string {
  if (what === 'slash') return `，划散${which(board, index)}幽灵`;
  if (what === 'tap') return '，双击被施了魔法的那只';
  return `${board.steps[i - 1]?.[0] === 'cut' ? '、' : '，割'}${colourOf(index)[1]}绳`;
}

function tipOf(board: CutRopeLevel): string {
  if (board.kind === 'hanging') {
    // The board counts ropes from 0 and the player from 1: the order 2, 0, 1 is told as 3, 1, 2.
    const order = `从左数，按第${board.order.map((i) => i + 1).join('、')}根的顺序划过绳子`;
    return board.gated ? `${order}，等地刺冒出来时松手。` : `${order}。`;
  }
  const steps = board.steps.map((step, i) => told(board, step, i).slice(i ? 0 : 1)).join('');
  if (board.kind === 'barbecue' || board.steps.length === 1) return `${steps}。`;
  if (board.swings) return `依次${steps}，荡到空地上方时再割第二根。`;
  if (board.pit !== undefined) return `依次${steps}；坏蛋落下前拉开地板，小伙伴落下前合上。`;
  if (board.hatch !== undefined) return `先向右拖开盖子，再依次${steps}，等英雄打完再放下小伙伴。`;
  // Replaces just the first comma, the one after the tap. Boards with a single step have returned
  // above, so another step follows it.
  const inTurn = board.steps[0][0] === 'tap' ? `先${steps.replace('，', '，再依次')}` : `依次${steps}`;
  return `${inTurn}，停稳了再下一刀。`;
}

export const texts: LevelWords<CutRopeLevel> = (level, _prefabId, board) => ({
  successTip: praises[level % praises.length],
  task: taskOf(board),
  gameTip: tipOf(board),
  // A single stroke is judged as it ends.
  isTipWay: board.kind !== 'hanging',
});
