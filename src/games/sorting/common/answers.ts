import { readMove } from '../../../kits/stackSort/model';
import { readChainMove } from './chains/model';

/** How a level's answer begins, for whoever is stuck: the tip window holds two lines below the game's own two. */
function opening(solution: readonly string[], most: number, say: (move: string) => string, between: string): string {
  return solution.slice(0, most).map(say).join(between) + (solution.length > most ? '……' : '。');
}

/** Stacks are counted row by row. */
export const stackAnswer = (measure: string, solution: readonly string[]): string =>
  `从左上数第几${measure}，这样点：\n${opening(
    solution,
    4,
    (move) =>
      readMove(move)
        .map((index) => index + 1)
        .join('到'),
    '，',
  )}`;

export const chainAnswer = (solution: readonly string[]): string =>
  `先拖${opening(
    solution,
    2,
    (move) => {
      const [from, depth, to] = readChainMove(move);
      return `第${from + 1}串第${depth}个到第${to + 1}串`;
    },
    '，\n再拖',
  )}`;

/** `say` names the two vessels of a move. */
export const pourAnswer = (solution: readonly string[], say: (vessel: number) => string): string =>
  `先把${opening(solution, 2, (move) => readMove(move).map(say).join('倒进'), '，\n再把')}`;
