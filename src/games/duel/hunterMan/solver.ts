import { type ChaseMap, exitAt, stepsFrom } from './chase';

/** A board as the search sees it. */
export interface Chase {
  map: ChaseMap;
  outs: readonly number[];
  hunters: readonly number[];
  runner: number;
  /** Whether one more hunter can be called. */
  call?: boolean;
}

export interface Verdict {
  /** The shortest way to win: "3>5" moves a hunter, "+4" calls one. */
  solution?: string[];
  /** How often a player wins who moves at random. */
  luck: number;
  /** Whether nobody can play on for ever, or be left without a move, in a game that is lost. */
  ends: boolean;
  states: number;
}

const won = -1;
const lost = -2;

interface State {
  hunters: number[];
  runner: number;
  called: boolean;
  next: number[];
  from: number;
  move: string;
}

/** The runner's answer: its new place, or how the game ended. */
function answer({ map, outs }: Chase, hunters: readonly number[], runner: number): number {
  const isFree = (p: number) => p !== runner && !hunters.includes(p);
  const [next] = stepsFrom(map, runner, isFree);
  if (next === undefined) return won;
  return exitAt(map, outs, next, isFree) === undefined ? next : lost;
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

/** Plays all games of a board. The runner has no choice, so what wins here wins always. */
export function explore(chase: Chase, most = 6000): Verdict | undefined {
  const states: State[] = [];
  const known = new Map<string, number>();
  const add = (hunters: number[], runner: number, called: boolean, from: number, move: string) => {
    const key = `${[...hunters].sort((a, b) => a - b)} ${runner} ${called}`;
    const old = known.get(key);
    if (old !== undefined) return old;
    known.set(key, states.length);
    states.push({ hunters, runner, called, next: [], from, move });
    return states.length - 1;
  };
  add([...chase.hunters], chase.runner, false, -1, '');
  let solution: string[] | undefined;
  for (let i = 0; i < states.length; i++) {
    if (states.length > most) return undefined;
    const state = states[i];
    for (const { move, hunters, to } of movesOf(chase, state)) {
      if (to >= 0) {
        state.next.push(add(hunters, to, state.called || move.startsWith('+'), i, move));
        continue;
      }
      state.next.push(to);
      if (to === won && !solution) {
        solution = [move];
        for (let at = i; at > 0; at = states[at].from) solution.unshift(states[at].move);
      }
    }
  }
  return { solution, luck: luckOf(states), ends: endsAlways(states), states: states.length };
}

function luckOf(states: readonly State[]): number {
  let luck = states.map(() => 0);
  const worthOf = (to: number) => (to >= 0 ? luck[to] : Number(to === won));
  for (let round = 0; round < 30; round++)
    luck = states.map(({ next }) => next.reduce((sum, to) => sum + worthOf(to), 0) / (next.length || 1));
  return luck[0];
}

function endsAlways(states: readonly State[]): boolean {
  const hopeful = states.map(() => false);
  const doomed = states.map(() => false);
  const spread = (marks: boolean[], test: (next: readonly number[]) => boolean) => {
    for (let changed = true; changed; ) {
      changed = false;
      for (let i = states.length - 1; i >= 0; i--) {
        if (marks[i] || !test(states[i].next)) continue;
        marks[i] = true;
        changed = true;
      }
    }
  };
  spread(hopeful, (next) => next.some((to) => to === won || hopeful[to]));
  spread(doomed, (next) => next.length > 0 && next.every((to) => to === lost || doomed[to]));
  return states.every((_, i) => hopeful[i] || doomed[i]);
}

function stepsBetween({ all }: ChaseMap, from: number): number[] {
  const steps = all.map(() => Number.POSITIVE_INFINITY);
  steps[from] = 0;
  const row = [from];
  for (const p of row)
    for (const q of all[p])
      if (steps[q] === Number.POSITIVE_INFINITY) {
        steps[q] = steps[p] + 1;
        row.push(q);
      }
  return steps;
}

/** What comes of always running straight at the runner; nothing where that never ends. */
export function winsByChasing(chase: Chase): boolean | undefined {
  let state = { hunters: [...chase.hunters], runner: chase.runner };
  for (let turn = 0; turn < 40; turn++) {
    const steps = stepsBetween(chase.map, state.runner);
    const far = (hunters: readonly number[]) => hunters.reduce((sum, p) => sum + steps[p], 0);
    const moves = movesOf({ ...chase, call: false }, { ...state, called: false, next: [], from: -1, move: '' });
    if (!moves.length) return undefined;
    const { hunters, to } = moves.reduce((best, move) => (far(move.hunters) < far(best.hunters) ? move : best));
    if (to < 0) return to === won;
    state = { hunters, runner: to };
  }
  return undefined;
}
