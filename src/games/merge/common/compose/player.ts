import { canCompose, freePlaces, type MergeBoard, topRun } from './boards';
import type { MergeModel } from './MergeModel';

/** A board as a player sees it. */
interface Look {
  board: MergeBoard;
  run: number;
  id: number;
  /** Nothing but one run. */
  isTidy: boolean;
  free: number;
  /** What lies under the run. */
  idBelow: number;
}

function look(board: MergeBoard): Look {
  const run = topRun(board).length;
  const { cards } = board;
  return {
    board,
    run,
    id: cards.at(-1)?.id ?? 0,
    isTidy: run === cards.length,
    free: freePlaces(board),
    idBelow: cards.at(-1 - run)?.id ?? 0,
  };
}

/** The best move that joins two runs, or fills a board to ten. */
function joining(looks: Look[]): [Look, Look] | undefined {
  let best: [Look, Look] | undefined;
  let most = 0;
  for (const from of looks) {
    for (const to of looks) {
      if (from === to || !from.run || from.id !== to.id) continue;
      const fits = to.free >= from.run;
      // Of two tidy boards the fuller one is filled up.
      const isUseful = fits ? !from.isTidy || !to.isTidy || to.run >= from.run : to.isTidy && to.free > 0;
      const merit = (to.isTidy ? 100 : 1) + (from.isTidy ? 40 : 0) + (fits ? 20 : 0);
      if (!isUseful || merit <= most) continue;
      best = [from, to];
      most = merit;
    }
  }
  return best;
}

/** Without a joining move, a run goes to an empty board, best where that uncovers something to join. */
function uncovering(looks: Look[]): [Look, Look] | undefined {
  const empty = looks.find(({ board }) => !board.cards.length);
  const height = ({ board, run }: Look) => board.cards.length - run;
  const untidy = looks.filter(({ isTidy, run }) => !isTidy && run).sort((a, b) => height(a) - height(b));
  const from = untidy.find((one) => looks.some((other) => other !== one && other.id === one.idBelow)) ?? untidy[0];
  return empty && from && [from, empty];
}

/** What to do next: open a place, press the key, or bring the top run of one board to another. */
type Act = { open: MergeBoard } | { from: MergeBoard; to: MergeBoard } | 'compose';

/** A simple player without paid tools. Nothing when all is tidy, and more cards are due. */
export function nextAct(model: MergeModel): Act | undefined {
  const closed = model.boards.find(
    (board) => !model.isOpen(board) && (model.targetOf(board) ?? Number.POSITIVE_INFINITY) <= model.curMaxNum,
  );
  if (closed) return { open: closed };
  const boards = model.boards.filter((board) => model.isOpen(board));
  if (boards.some(canCompose)) return 'compose';
  const looks = boards.map(look);
  const step = joining(looks) ?? uncovering(looks);
  return step && { from: step[0].board, to: step[1].board };
}

/** Plays on until more cards are due; begins new rounds at once. */
export function tidyUp(model: MergeModel): void {
  for (let act = nextAct(model); act; act = nextAct(model)) {
    if (act === 'compose') {
      if (model.compose()!.isRoundOver) model.newRound();
    } else if ('open' in act) model.unlockLevelBroad(act.open);
    else model.move(act.from, act.to);
  }
}
