import type { Draws } from '../../../core/services/Draws';
import {
  afterMove,
  isFinished,
  movable,
  runLength,
  type StackMove,
  type StackRules,
  type Stacks,
} from '../../../kits/stackSort/model';

/** So many different numbers of a suit: 1 is 条, 2 筒, 3 万. A tile's id is ten times its suit plus its number. */
export interface C_MJ_TYPE {
  mjType: number;
  mjTypeNum: number;
}

export const kong = 4;
export const rules: StackRules = { capacity: kong, isWon: (stacks) => stacks.every(({ length }) => !length) };

/** All tiles in groups of four; nowhere do four equal ones follow each other. */
export function shuffledGroups(draws: Draws, mjMaxNum: number, mjTypeList: readonly C_MJ_TYPE[]): number[][] {
  const kinds = draws.shuffle(
    mjTypeList.flatMap(({ mjType, mjTypeNum }) =>
      draws
        .shuffle([1, 2, 3, 4, 5, 6, 7, 8, 9])
        .slice(0, mjTypeNum)
        .map((n) => 10 * mjType + n),
    ),
  );
  const groups = Math.ceil(mjMaxNum / kong);
  const deck = Array.from({ length: kong * groups }, (_, i) => kinds[Math.floor(i / kong) % kinds.length]);
  do draws.shuffle(deck);
  while (deck.some((id, i) => id === deck[i + 1] && id === deck[i + 2] && id === deck[i + 3]));
  return Array.from({ length: groups }, (_, i) => deck.slice(kong * i, kong * (i + 1)));
}

/** Positions that a quick player looks at before giving up. */
const patience = 300;

/** The moves with which a quick player clears the open cabinets and the queue, if it does. */
export function quickWin(cabinets: Stacks, queue: Stacks): StackMove[] | undefined {
  const seen = new Set<string>();
  const search = (stacks: Stacks, dealt: number, closed: readonly number[]): StackMove[] | undefined => {
    if (rules.isWon(stacks)) return [];
    const key = `${dealt} ${closed.length} ${stacks.map(String).sort().join('|')}`;
    if (seen.has(key) || seen.size > patience) return undefined;
    seen.add(key);
    for (const move of worthTrying(stacks, closed)) {
      const to = move[1];
      const next = afterMove(stacks, move, movable(rules, stacks, move));
      let rest: StackMove[] | undefined;
      if (!isFinished(next[to], kong)) rest = search(next, dealt, closed);
      else if (queue[dealt]) rest = search(next.with(to, queue[dealt]), dealt + 1, closed);
      else rest = search(next.with(to, []), dealt, [...closed, to]);
      if (rest) return [move, ...rest];
    }
    return undefined;
  };
  return search(cabinets, 0, []);
}

/** Whole runs only: first onto a cabinet of one kind, then onto any of their kind, last into an empty one. */
function worthTrying(stacks: Stacks, closed: readonly number[]): StackMove[] {
  const empty = stacks.findIndex((stack, i) => !stack.length && !closed.includes(i));
  const ranked: StackMove[][] = [[], [], []];
  for (const [from, source] of stacks.entries()) {
    const run = runLength(source);
    for (const [to, target] of stacks.entries())
      if (run && target.length && movable(rules, stacks, [from, to]) === run)
        ranked[runLength(target) === target.length ? 0 : 1].push([from, to]);
    if (empty >= 0 && run < source.length) ranked[2].push([from, empty]);
  }
  return ranked.flat();
}

/**
 * Where a shuffle lays each tile, as indices of open cabinets: one into each from the last on, then three more. Equal tiles
 * follow each other.
 */
export function shuffledPlaces(open: number): number[] {
  const cabinets = Array.from({ length: open }, (_, i) => open - 1 - i);
  return [...cabinets, ...cabinets.flatMap((cab) => [cab, cab, cab])];
}

/** Brings equal tiles together in one run each, in the order in which a walk along the list meets them. */
export function groupAlike<T extends { id: number }>(tiles: T[]): T[] {
  for (let a = 0; a < tiles.length - 1; a++)
    for (let s = a + 1; s < tiles.length; s++) {
      if (tiles[s].id !== tiles[a].id) continue;
      a++;
      [tiles[a], tiles[s]] = [tiles[s], tiles[a]];
    }
  return tiles;
}
