/*
 * Finds the hardest start for a set of blocks with two breadth-first searches. The first collects
 * the states the blocks can slide into; the second sets out from all of those with the submarine
 * at the exit, so the state it reaches last is the farthest from a way out. Searching backwards
 * gives true distances because each slide can be undone by one slide.
 */
import { type Block, isUpright, side, slid } from './model';

/** One digit for each block: its place on its axis. */
type State = string;

const placeOf = (block: Block) => block[isUpright(block) ? 1 : 0];
/**
 * Block 0 has to lie across and be two cells long: at column 4 it then covers the last cell of its
 * row.
 */
const isOut = (state: State) => Number(state[0]) === side - 2;

function movesFrom(blocks: readonly Block[], state: State): State[] {
  const taken = new Uint8Array(side * side);
  const cell = (block: Block, place: number) => (isUpright(block) ? side * place + block[0] : side * block[1] + place);
  blocks.forEach((block, i) => {
    for (let k = 0; k < block[2]; k++) {
      const at = cell(block, Number(state[i]) + k);
      taken[at] = 1;
      if (block[3] === 'whale') taken[at + 1] = 1;
    }
  });
  const isFree = (block: Block, place: number) => {
    const at = cell(block, place);
    return !taken[at] && !(block[3] === 'whale' && taken[at + 1]);
  };
  const next: State[] = [];
  blocks.forEach((block, i) => {
    if (block[3] === 'reef') return;
    const at = Number(state[i]);
    const go = (to: number) => next.push(state.slice(0, i) + to + state.slice(i + 1));
    // Each distance is a state of its own, so a slide of any length is one move. With the
    // submarine at 0 and an upright shark of length 2 at row 1 of column 3, "01" leads to "11",
    // "00", "02", "03" and "04".
    for (let to = at - 1; to >= 0 && isFree(block, to); to--) go(to);
    for (let to = at + 1; to + block[2] <= side && isFree(block, to + block[2] - 1); to++) go(to);
  });
  return next;
}

/** Every state that can be reached, nearest first, with the one it was reached from. */
function spread(blocks: readonly Block[], starts: readonly State[], most: number) {
  const before = new Map<State, State | undefined>(starts.map((state) => [state, undefined]));
  // A Map also visits keys that are added during the loop, in order of insertion, so it serves as
  // the queue.
  for (const state of before.keys()) {
    if (before.size > most) return undefined;
    for (const next of movesFrom(blocks, state)) if (!before.has(next)) before.set(next, state);
  }
  return before;
}

/** These blocks, slid to where the way out is longest, and the shortest answer from there. */
export function hardestStart(
  blocks: readonly Block[],
  most = 2500,
): { blocks: Block[]; solution: string[] } | undefined {
  const all = spread(blocks, [blocks.map(placeOf).join('')], most);
  const towardsExit = all && spread(blocks, [...all.keys()].filter(isOut), most);
  const start = towardsExit && [...towardsExit.keys()].at(-1);
  if (!start) return undefined;
  const solution: string[] = [];
  for (let state = start, next = towardsExit.get(state); next; state = next, next = towardsExit.get(state)) {
    const moved = [...next].findIndex((digit, i) => digit !== state[i]);
    solution.push(`${moved}:${Number(next[moved]) - Number(state[moved])}`);
  }
  return { blocks: blocks.map((block, i) => slid(block, Number(start[i]) - placeOf(block))), solution };
}
