import { readMove } from '../../../kits/stackSort/model';
import { readChainMove } from './chains/model';

/** The tip window holds four lines. */
const lines = 3;

/** How a level's answer begins, for whoever is stuck: `perLine` moves a line, as `say` puts them. */
export function answer(lead: string, solution: readonly string[], say: (move: string) => string, perLine = 1): string {
  const shown = solution.slice(0, lines * perLine).map(say);
  const rows = shown.flatMap((_, i) => (i % perLine ? [] : [shown.slice(i, i + perLine).join('，')]));
  return `${lead}\n${rows.join('，\n')}${shown.length < solution.length ? '……' : '。'}`;
}

/** Stacks are counted row by row. */
export const stackAnswer = (measure: string, solution: readonly string[]): string =>
  answer(
    `从左上数第几${measure}，这样挪：`,
    solution,
    (move) =>
      readMove(move)
        .map((index) => index + 1)
        .join('到'),
    3,
  );

export const chainAnswer = (solution: readonly string[]): string =>
  answer('从左数，先这样拖：', solution, (move) => {
    const [from, depth, to] = readChainMove(move);
    return `第${from + 1}串第${depth}个到第${to + 1}串`;
  });
