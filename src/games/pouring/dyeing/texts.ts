/*
 * Tips for a level's two stages, read from the finished boards; the second stage must carry the
 * number after the first.
 */
import type { LevelWords } from '../../../core/catalogue/levelRecords';
import { shortAnswer } from '../common/dyeing/answers';
import type { DyeBoard } from '../common/dyeing/strokes';
import levels from './levels.json';

const answer = (stage: number) => shortAnswer((levels as Record<number, unknown>)[stage] as DyeBoard);

export const texts: LevelWords = (_level, firstStage) => ({
  gameTip: answer(firstStage),
  gameTip2: answer(firstStage + 1),
  isTipWay: true,
});
