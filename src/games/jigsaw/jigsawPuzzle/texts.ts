/*
 * Words a level's tip, task and praise from its stored data, so that they tell of changes and
 * strays only where the level has some.
 */
import type { LevelWords } from '../../../core/catalogue/levelRecords';
import { changeTask } from '../common/pieces/tasks';
import type { JigsawPuzzleLevel } from './level';
import levels from './levels.json';

/** The first levels show their finished picture in place of a sentence. */
const lastPictureTip = 40;

export const texts: LevelWords = (number, prefabId) => {
  const level = (levels as unknown as Record<number, JigsawPuzzleLevel>)[prefabId];
  const changes =
    level.rules === 'outlines' ? Object.values(level.changes ?? {}) : level.pieces.map(({ change }) => change);
  const changing = changeTask(changes, level.joints);
  const tip = changing ? '将拼图放在对应的位置，有些图块双击会发生变化。' : '将拼图放在对应的位置。';
  // The task about strays is spread last, so it replaces one that comes with the changes.
  return {
    successTip: ['干得漂亮！', '严丝合缝！', '拼得真整齐！', '一块也难不倒你！'],
    gameTip: number > lastPictureTip ? tip : '',
    ...changing,
    ...(level.rules === 'outlines' && level.strays && { task: '拼好图案，小心多余的图块' }),
  };
};
