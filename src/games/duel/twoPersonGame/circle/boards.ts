import { playPlainly } from '../../common/circleCat/drafts';
import { Escape } from './Escape';

/** A board as it is seen: "#" is an obstacle, "O" a hole, "@" the runner, "*" the free cell that is to be blocked first. */
export interface Drawing {
  idea: string;
  /** The odd rows are shifted to the right by half a cell. */
  rows: string;
  /** What the tip says about it. */
  hint: string;
  /** A hand shows the first cell. */
  isGuided?: boolean;
  /** Too wide to be judged to its end: so many of the runner's steps are. */
  foresight?: number;
}

/** What the drawing holds, with its solution. Its first block has to make sure of the runner. */
export function boardOf({ idea, rows: text, hint, isGuided, foresight }: Drawing) {
  const rows = text
    .trim()
    .split('\n')
    .map((row) => row.trim().split(' '));
  const signs = rows.flat();
  const cellsOf = (sign: string) => signs.flatMap((one, cell) => (one === sign ? [cell] : []));
  const [[start], [first], holes] = [cellsOf('@'), cellsOf('*'), cellsOf('O')];
  const size = { rows: rows.length, cols: rows[0].length };
  if (new Escape(size.rows, size.cols, holes).isForced(start, [...cellsOf('.'), ...holes, start], foresight))
    throw new Error(`"${idea}" can be lost after its first block.`);
  const board = { ...size, start, obscaleCount: 0, stones: cellsOf('#'), ...(holes.length && { holes }), first };
  const rate = playPlainly(board, true, 2000);
  return {
    idea,
    ...board,
    hint,
    ...(isGuided && { guide: [first] }),
    wins: Math.round(100 * playPlainly({ ...board, first: undefined }, true, 2000)),
    // Three deviations below what twenty runs should bring.
    solution: [`${first}`, { bot: Math.floor(20 * rate - 3 * Math.sqrt(20 * rate * (1 - rate))) }],
  };
}
