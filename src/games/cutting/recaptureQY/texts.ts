/*
 * Puts together the words of a level: the task and the answer follow its idea, while the praise
 * follows its number and what its board makes true.
 */
import type { LevelTexts } from '../../../core/catalogue/levelRecords';
import { answers, ideaOf, tasks, tipOf } from './ideas';
import type { RecaptureLevel } from './level';
import levels from './levels.json';

const usual = '太棒了，救出来啦！';
const praises = [
  '刀法如神！',
  '一刀就够，厉害！',
  '眼光真准！',
  '干净利落！',
  '坏蛋落水啦！',
  '英雄就是你！',
  '聪明的一刀！',
  '稳稳拿下！',
  '朋友们为你欢呼！',
  '这都难不倒你！',
  '切得漂亮！',
  '有勇有谋！',
  '妙极了！',
  '心细手稳！',
  '大获全胜！',
  '谁也拦不住你！',
  '真是好办法！',
];

/** A praise that tells of cuts or captors stands only where it is true. */
function fits(praise: string, { cuts = 0, lines = 1, pair }: Pick<RecaptureLevel, 'cuts' | 'lines' | 'pair'>): boolean {
  if (praise.includes('一刀')) return cuts === 1 && lines === 1;
  if (praise.includes('坏蛋')) return pair !== undefined;
  // Where nothing is cut, a praise that speaks of a knife or of cutting is passed over.
  return cuts > 0 || !/[刀切]/.test(praise);
}

/**
 * The search starts at the level's own place and wraps round: with 17 praises level 18 starts at
 * index 1, and moves on to index 2 if the board needs more than one cut.
 */
function praiseOf(level: number, prefabId: number): string {
  const board = (levels as Record<number, RecaptureLevel>)[prefabId];
  const from = level % praises.length;
  return [...praises.slice(from), ...praises].find((praise) => fits(praise, board)) ?? usual;
}

export const texts: LevelTexts = (level, prefabId) => {
  const gameTip = prefabId === 10106 ? '' : tipOf(level);
  const idea = ideaOf(level);
  return {
    successTip: praiseOf(level, prefabId),
    task: tasks[idea],
    ...(gameTip !== undefined && { gameTip }),
    gameAnswer: answers[idea],
  };
};
