import { isFinished, isSorted, type StackRules } from '../../../kits/stackSort/model';
import { SGContainerMaxNum } from './ScrewGroupEvent';

export const nutRules: StackRules = {
  capacity: SGContainerMaxNum,
  isClosed: (stack) => isFinished(stack, SGContainerMaxNum),
  isWon: isSorted,
};

export interface NutLevel {
  /** The colours on each post, from the bottom up. */
  stacks: number[][];
  seconds: number;
  idea: string;
  solution: string[];
}
