import type { Random } from '../../../engine/random';
import { stepCounts } from '../../../kits/graphs/links';
import { exploreDuel, type Verdict } from '../../../kits/makers/exploreDuel';
import { plainWins } from '../../../kits/makers/plainPlay';
import { type ChaseMap, exitAt, stepsFrom } from './chase';

/** A board as the search sees it. */
export interface Chase {
  map: ChaseMap;
  outs: readonly number[];
  hunters: readonly number[];
  runner: number;
  /** Whether one more hunter can be called. */
  call?: boolean;
  /** The runner as it is played: it takes its first way and may overlook one that leads out. Else it never does. */
  isHasty?: boolean;
}

const won = -1;
const lost = -2;

interface State {
  hunters: number[];
  runner: number;
  called: boolean;
}

/** The runner's answer: its new place, or how the game ended. */
function answer({ map, outs, isHasty }: Chase, hunters: readonly number[], runner: number): number {
  const isFree = (p: number) => p !== runner && !hunters.includes(p);
  const steps = stepsFrom(map, runner, isFree);
  const seen = isHasty ? steps.slice(0, 1) : steps;
  return seen.some((next) => exitAt(map, outs, next, isFree) !== undefined) ? lost : (steps[0] ?? won);
}

function movesOf(chase: Chase, { hunters, runner, called }: State): { move: string; hunters: number[]; to: number }[] {
  const isFree = (p: number) => p !== runner && !hunters.includes(p);
  const moves = hunters.flatMap((from) =>
    chase.map.forward[from].filter(isFree).map((to) => {
      const moved = hunters.map((p) => (p === from ? to : p));
      return { move: `${from}>${to}`, hunters: moved, to: answer(chase, moved, runner) };
    }),
  );
  if (!chase.call || called) return moves;
  for (let p = 1; p < chase.map.all.length; p++) {
    if (!isFree(p)) continue;
    const more = [...hunters, p];
    const isCaught = !stepsFrom(chase.map, runner, (q) => isFree(q) && q !== p).length;
    moves.push({ move: `+${p}`, hunters: more, to: isCaught ? won : runner });
  }
  return moves;
}

/** Plays all games of a board. In its solution "3>5" moves a hunter, "+4" calls one. */
export const explore = (chase: Chase, most?: number): Verdict | undefined =>
  exploreDuel<State>(
    {
      start: { hunters: [...chase.hunters], runner: chase.runner, called: false },
      keyOf: ({ hunters, runner, called }) => `${[...hunters].sort((a, b) => a - b)} ${runner} ${called}`,
      movesOf: (state) =>
        movesOf(chase, state).map(({ move, hunters, to }) => {
          if (to < 0) return { move, next: to === won ? 'won' : 'lost' };
          return { move, next: { hunters, runner: to, called: state.called || move.startsWith('+') } };
        }),
    },
    most,
  );

/** What a player can do first, and after which of it a board can still be won. */
export function firstMoves(chase: Chase): { all: string[]; good: string[] } {
  const moves = movesOf(chase, { hunters: [...chase.hunters], runner: chase.runner, called: false });
  const leadsOn = ({ hunters, to }: (typeof moves)[number]) =>
    to === won || (to !== lost && explore({ ...chase, hunters, runner: to })?.solution !== undefined);
  return { all: moves.map(({ move }) => move), good: moves.filter(leadsOn).map(({ move }) => move) };
}

/** Whether these moves of hunters win. */
export function isWon(chase: Chase, moves: readonly string[]): boolean {
  let state: State = { hunters: [...chase.hunters], runner: chase.runner, called: false };
  for (const move of moves) {
    const made = movesOf(chase, state).find((one) => one.move === move);
    if (!made || made.to < 0) return made?.to === won;
    state = { ...state, hunters: made.hunters, runner: made.to };
  }
  return false;
}

/** What comes of always running straight at the runner; nothing where that never ends. */
export function winsByChasing(board: Chase): boolean | undefined {
  const chase = { ...board, isHasty: true };
  let state = { hunters: [...chase.hunters], runner: chase.runner };
  for (let turn = 0; turn < 40; turn++) {
    const steps = stepCounts(chase.map.all, [state.runner]);
    const far = (hunters: readonly number[]) => hunters.reduce((sum, p) => sum + steps[p], 0);
    const moves = movesOf({ ...chase, call: false }, { ...state, called: false });
    if (!moves.length) return undefined;
    const { hunters, to } = moves.reduce((best, move) => (far(move.hunters) < far(best.hunters) ? move : best));
    if (to < 0) return to === won;
    state = { hunters, runner: to };
  }
  return undefined;
}

/** The share of players who win by always closing in as far as they can without letting the runner go at once. */
export function plainShare(board: Chase, random: Random, players = 100): number {
  const chase = { ...board, isHasty: true };
  const next = (state: State) =>
    movesOf(chase, state)
      .filter(({ to }) => to !== lost)
      .map(({ move, hunters, to }) => ({ hunters, runner: to, called: state.called || move.startsWith('+') }));
  const wins = plainWins<State>(
    {
      next,
      likes(after, before) {
        const steps = stepCounts(chase.map.all, [before.runner]);
        const far = ({ hunters }: State) => hunters.reduce((sum, p) => sum + steps[p], 0);
        return after.runner === won || far(after) === Math.min(...next(before).map(far));
      },
      isWon: ({ runner }) => runner === won,
      key: ({ hunters, runner, called }) => `${hunters.toSorted((a, b) => a - b)} ${runner} ${called}`,
    },
    { hunters: [...chase.hunters], runner: chase.runner, called: false },
    random,
    players,
  );
  return wins / players;
}
