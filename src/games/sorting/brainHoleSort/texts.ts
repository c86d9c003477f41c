import type { LevelWords } from '../../../core/catalogue/levelRecords';
import { readMove } from '../../../kits/stackSort/model';
import { chainAnswer, pourAnswer, stackAnswer } from '../common/answers';
import type { OrangeLevel } from '../common/oranges/model';
import { firstPrefab, type Group, groupOf, groupTexts, measureOf } from './groups';
import type { BrainHoleSortLevel } from './level';
import levels from './levels.json';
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

/** How many lie in each box at the end, row by row round the empty middle. */
function fullBoxes({ oranges, solution }: OrangeLevel): string {
  const counts = [...oranges];
  for (const [from, to] of solution.map(readMove)) {
    counts[from]--;
    counts[to]++;
  }
  const row = (...boxes: number[]) => boxes.map((box) => counts[box]).join('、');
  return `最后这样放：上排${row(0, 1, 2)}，\n中排${row(3, 5)}，下排${row(6, 7, 8)}。`;
}

/** Where the wanted colours go: glasses stand one over the other, troughs side by side. */
const glasses = { 1: ['杯子'], 2: ['上面杯子', '下面杯子'] } as const;
const troughs = { 2: ['左边水槽', '右边水槽'], 3: ['左边水槽', '中间水槽', '右边水槽'] } as const;

function pours({ cups, wants, solution }: PourLevel, isYard: boolean): string {
  const vessel = isYard ? '桶' : '瓶';
  const wanted: readonly string[] = isYard ? troughs[wants.length as 2 | 3] : glasses[wants.length as 1 | 2];
  return pourAnswer(solution, (index) =>
    index < cups.length ? `第${index + 1}${vessel}` : wanted[index - cups.length],
  );
}

/** What the tip, which neighbours share, leaves open; one of them tells all by itself. */
function answerOf(group: Group, level: BrainHoleSortLevel): string | undefined {
  if (group === 'threeSteps') return undefined;
  if ('chains' in level) return chainAnswer(level.solution);
  if ('oranges' in level) return fullBoxes(level);
  if ('cups' in level) return pours(level, group === 'troughs');
  return stackAnswer(measureOf(group), level.solution);
}

export const texts: LevelWords = (_level, prefabId) => {
  const group = groupOf(prefabId - firstPrefab + 1);
  const { task, gameTip } = groupTexts[group];
  return {
    successTip: praises,
    task,
    gameTip,
    gameAnswer: answerOf(group, (levels as Record<number, BrainHoleSortLevel>)[prefabId]),
  };
};
