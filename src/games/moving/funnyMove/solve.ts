/*
 * Plays a board with plain numbers and searches it breadth first for the shortest solution.
 * modelOf reads the board once and returns the start, the move and the test for a win; solve needs
 * no more than these, so a caller can pass a model with another goal. All moves of one model share
 * a single map, which each call fills and empties again.
 */
import { type Direction, steps } from '../../../kits/grids/cells';
import { Code, cellOf, rolesOf, stepFrom, visitOrder } from './board';

/**
 * The position in this list is the number that after takes for a direction, and it decides which
 * of several equally short solutions is found.
 */
export const directions = Object.keys(steps) as Direction[];

/** The cells of the animals in their order, then those of the carts, ascending. */
type State = readonly number[];

/** A board without nodes, for searches. */
export function modelOf(board: readonly string[]) {
  const columns = board[0].length;
  const signs = [...board.join('')];
  const roles = rolesOf(board);
  const ends = roles.map((sign) => cellOf(board, sign.toUpperCase())).map(({ x, y }) => x * columns + y);
  // Animals and carts count as free ground here, since they move; only walls and ends stay.
  const ground = board.map((line) =>
    [...line].map((sign): number => (sign === '#' ? Code.wall : /[A-D]/.test(sign) ? Code.end : Code.free)),
  );
  const map = ground.map((line) => [...line]);
  const cells = signs.map((_, i) => ({ x: Math.floor(i / columns), y: i % columns }));
  const orders = directions.map((to) => visitOrder(board.length, columns, to).map(({ x, y }) => x * columns + y));
  const carts = signs.flatMap((sign, i) => (sign === 'x' ? [i] : []));
  const start: State = [...roles.map((sign) => signs.indexOf(sign)), ...carts];
  // Codes are added to the ground so that an end stays known under a piece. Pieces are looked up
  // in the old state, so one that steps into a cell visited later is not moved twice.
  function after(state: State, direction: number): State {
    for (let i = 0; i < state.length; i++)
      map[cells[state[i]].x][cells[state[i]].y] += i < roles.length ? Code.role : Code.obstacle;
    const step = steps[directions[direction]];
    const next = [...state];
    for (const at of orders[direction]) {
      const piece = state.indexOf(at);
      if (piece >= 0 && stepFrom(map, cells[at], step)) next[piece] += step.x * columns + step.y;
    }
    // Only the new cells are reset, which counts on stepFrom to have cleared the cells that were
    // left.
    for (const at of next) map[cells[at].x][cells[at].y] = ground[cells[at].x][cells[at].y];
    // Carts are alike, so sorting makes states equal that differ only in which cart lies where.
    // Animals keep their places, as each has its own end.
    return carts.length < 2 ? next : next.slice(0, roles.length).concat(next.slice(roles.length).sort((a, b) => a - b));
  }
  return { start, after, isWon: (state: State) => ends.every((end, i) => state[i] === end) };
}

/**
 * Each state keeps only the step that led to it; wayTo follows these back to the start, whose way
 * is empty.
 */
interface Reached {
  state: State;
  depth: number;
  by?: [Reached, Direction];
}
const wayTo = ({ by }: Reached): Direction[] => (by ? [...wayTo(by[0]), by[1]] : []);

/** The shortest way, if there is one of at most so many swipes; the search gives up where it gets too wide. */
export function solve(model: ReturnType<typeof modelOf>, most: number, from = model.start): Direction[] | undefined {
  // Cells are digits to the base 64, so 3 and 10 give 202. Keys are unique for boards of up to 64
  // cells and exact for up to eight pieces.
  const keyOf = (state: State) => state.reduce((key, at) => key * 64 + at, 0);
  const seen = new Set([keyOf(from)]);
  const queue: Reached[] = [{ state: from, depth: 0 }];
  // The loop also reaches what is pushed meanwhile, so nearer states come first and the first win
  // is a shortest one.
  for (const reached of queue) {
    const { state, depth } = reached;
    if (model.isWon(state)) return wayTo(reached);
    // The win is tested before this, so a way of exactly the allowed length counts. Past 15,000
    // states nothing new is added, so undefined does not prove that there is no way.
    if (depth >= most || seen.size > 15_000) continue;
    for (const [i, direction] of directions.entries()) {
      const next = model.after(state, i);
      if (seen.has(keyOf(next))) continue;
      seen.add(keyOf(next));
      queue.push({ state: next, depth: depth + 1, by: [reached, direction] });
    }
  }
}
