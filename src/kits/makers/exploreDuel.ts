/** A game in turns against an opponent whose answers are fixed. */
export interface Duel<S> {
  start: S;
  /** The same for states that play alike. */
  keyOf(state: S): string;
  /** What the player can do, and how things stand after the opponent's answer. */
  movesOf(state: S): { move: string; next: S | 'won' | 'lost' }[];
}

export interface Verdict {
  /** The shortest way to win. */
  solution?: string[];
  /** How often a player wins who moves at random. */
  luck: number;
  /** Whether nobody can play on for ever, or be left without a move, in a game that is lost. */
  ends: boolean;
  states: number;
}

const won = -1;
const lost = -2;

interface Position {
  /** For each move the number of the next position, `won` or `lost`. */
  next: number[];
  from: number;
  move: string;
}

/** Plays all games of a board; nothing when it has too many states. What wins here wins always. */
export function exploreDuel<S>(duel: Duel<S>, most = 6000): Verdict | undefined {
  const states: (Position & { state: S })[] = [];
  const known = new Map<string, number>();
  const add = (state: S, from: number, move: string): number => {
    const key = duel.keyOf(state);
    if (!known.has(key)) known.set(key, states.push({ state, next: [], from, move }) - 1);
    return known.get(key)!;
  };
  add(duel.start, -1, '');
  let solution: string[] | undefined;
  for (const [i, position] of states.entries()) {
    if (states.length > most) return undefined;
    for (const { move, next } of duel.movesOf(position.state)) {
      position.next.push(next === 'won' ? won : next === 'lost' ? lost : add(next, i, move));
      if (next !== 'won' || solution) continue;
      solution = [move];
      for (let at = i; at > 0; at = states[at].from) solution.unshift(states[at].move);
    }
  }
  return { solution, luck: luckOf(states), ends: endsAlways(states), states: states.length };
}

function luckOf(states: readonly Position[]): number {
  let luck = states.map(() => 0);
  const worthOf = (to: number) => (to >= 0 ? luck[to] : Number(to === won));
  for (let round = 0; round < 30; round++)
    luck = states.map(({ next }) => next.reduce((sum, to) => sum + worthOf(to), 0) / (next.length || 1));
  return luck[0];
}

function endsAlways(states: readonly Position[]): boolean {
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
