import { Label, type Node } from '../../src/engine';

/**
 * A sentence that advises to begin anew, to go back, to shuffle or to unlock. Keys bear the word alone, and refusals say that it
 * can't be done.
 */
const advice = /，(?!无法).*(重来|重置|撤回|洗牌|解锁)/;

/** What the screen says of a level that is lost, while its rules go on. */
export const signsOfLoss = (top: Node): string[] =>
  top
    .all(Label)
    .filter(({ text, node }) => advice.test(text) && node.activeInTree)
    .map(({ text }) => text);
