import type { LevelWords } from '../../../flow/catalogue/levelRecords';
import { readMove } from '../../../kits/stackSort/model';
import { answer, chainAnswer, stackAnswer } from '../common/answers';
import type { OrangeLevel } from '../common/oranges/model';
import { firstPrefab, type Group, groupOf, groupTexts, measureOf } from './groups';
import type { BrainHoleSortLevel } from './level';
import type { PourLevel } from './pouring/board';

const praises = [
  '干得漂亮！',
  '整整齐齐！',
  '真聪明！',
  '太棒了！',
  '脑洞真大！',
  '完美！',
  '好厉害！',
  '难不倒你！',
  '一点不乱！',
];

/** How many lie in each box at the end, as the boxes stand. */
function fullBoxes({ oranges, solution }: OrangeLevel): string {
  const counts: (number | string)[] = [...oranges];
  for (const [from, to] of solution.map(readMove)) {
    counts[from] = Number(counts[from]) - 1;
    counts[to] = Number(counts[to]) + 1;
  }
  counts[4] = '空';
  const rows = [0, 3, 6].map((first) => counts.slice(first, first + 3).join('，'));
  return `每个盒子最后放这么多：\n${rows.join('\n')}`;
}

/** Where the wanted colours go: glasses stand one over the other, troughs side by side. */
const glasses = { 1: ['杯子'], 2: ['上面杯子', '下面杯子'] } as const;
const troughs = { 2: ['左边水槽', '右边水槽'], 3: ['左边水槽', '中间水槽', '右边水槽'] } as const;

function pours({ cups, wants, solution }: PourLevel, isYard: boolean): string {
  const vessel = isYard ? '桶' : '瓶';
  const wanted: readonly string[] = isYard ? troughs[wants.length as 2 | 3] : glasses[wants.length as 1 | 2];
  const nameOf = (index: number) => (index < cups.length ? `第${index + 1}${vessel}` : wanted[index - cups.length]);
  return answer('从左上数，先这样倒：', solution, (move) => readMove(move).map(nameOf).join('倒进'));
}

function tipOf(group: Group, level: BrainHoleSortLevel): string {
  if (group === 'threeSteps') return '先把第1桶倒进右边的水槽，\n再把第2桶倒进左边的水槽，\n再把第3桶倒进左边的水槽。';
  if ('chains' in level) return chainAnswer(level.solution);
  if ('oranges' in level) return fullBoxes(level);
  if ('cups' in level) return pours(level, group === 'troughs');
  return stackAnswer(measureOf(group), level.solution);
}

export const texts: LevelWords<BrainHoleSortLevel> = (level, prefabId, board) => {
  const group = groupOf(prefabId - firstPrefab + 1);
  return {
    successTip: praises[(level - 1) % praises.length],
    task: groupTexts[group].task,
    gameTip: tipOf(group, board),
  };
};
