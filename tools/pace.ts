// Measures how soon after a tap the next one counts, in games in which two taps make a move:
//   npm run pace                   an early, a middle and a late level of each
//   npm run pace -- 18 108         of these kinds
//   npm run pace -- 18:7           one level; a game's folder names it, too: brainHoleSort:7
import { GameTypeDef } from '../src/core/catalogue/GameTypeDef';
import { registerAll } from '../src/start/registry';
import { byNumber } from './gameTable';
import { boardsNamed, lenderOf, oneByOne } from './proof/boards';
import { type Board, silence } from './proof/game';
import { isMovedByTwoTaps, quickestPace } from './proof/pace';

const words = process.argv.slice(2).map(byNumber).flatMap(oneByOne);
const isNamed = ({ kind, level }: Board) => words.includes(`${kind}:${level}`);

function sampleOf(boards: readonly Board[]): Board[] {
  const sample = [0, boards.length >> 1, boards.length - 1].map((i) => boards[i]);
  return boards.filter((board) => isNamed(board) || (!boards.some(isNamed) && sample.includes(board)));
}

const { log } = console;
silence();
registerAll();
const { boards, missing } = boardsNamed(words);
for (const word of missing) log(`${word}: no such level is built`);
const own = boards.filter((board) => !lenderOf(board));
for (const kind of new Set(own.map(({ kind }) => kind)))
  for (const board of sampleOf(own.filter((one) => one.kind === kind))) {
    if (!isNamed(board) && !(await isMovedByTwoTaps(board))) continue;
    const pace = await quickestPace(board);
    const found = pace === undefined ? 'is not won by taps alone' : `${pace.toFixed(2)} s`;
    log(`${kind}:${board.level} ${GameTypeDef[kind]}: ${found}`);
  }
process.exit(missing.length ? 1 : 0);
