import type { Random } from '../../../engine/random';
import { type Link, linksOf, stepCounts } from '../../../kits/graphs/links';
import { type PlainPlay, plainWins } from '../../../kits/makers/plainPlay';
import { BBPlayerType, type ChaseBoard, exitPoint, frail } from './BBDef';
import { type Chase, caught, chaseOn, won } from './solver';

interface Survey {
  /** The points of a shortest win. */
  way?: number[];
  /** The share of random walks that get home. */
  luck: number;
  /** Whether two moves can lead to where one neither wins any more nor gets caught. */
  strands: boolean;
}

/** Walks through all that can happen on a board. */
export function survey(board: ChaseBoard, prefabId: number): Survey {
  const { start, stepsFrom, after } = chaseOn(board, prefabId);
  const breaks = board.lines.some((line) => line[2] === frail);
  const states = [{ ...start, way: [] as number[] }];
  const next: number[][] = [];
  let way: number[] | undefined;
  for (const state of states) {
    const outcome = (to: number): number => {
      const now = after(state, to);
      if (now === won) way ??= [...state.way, to];
      if (typeof now === 'number') return now;
      const known = states.findIndex(({ me, foe, gone }) => me === now.me && foe === now.foe && gone === now.gone);
      return known >= 0 ? known : states.push({ ...now, way: [...state.way, to] }) - 1;
    };
    next.push(stepsFrom(state).map(outcome));
  }
  if (!way) return { luck: 0, strands: true };
  let luck = states.map(() => 0);
  let lasts = states.map(() => true);
  for (let turn = 0; turn < 24; turn++) {
    luck = next.map((row) => row.reduce((sum, to) => sum + (to === won ? 1 : (luck[to] ?? 0)) / row.length, 0));
    lasts = next.map((row) => row.some((to) => lasts[to]));
  }
  // A player who can't move at all would wait for ever too.
  const isSoon = (steps: number) => breaks || steps <= 2;
  const strands = states.some(({ way: { length } }, i) => !next[i].length || (isSoon(length) && !luck[i] && lasts[i]));
  return { way, luck: luck[0], strands };
}

const players = 100;

/** The share of players who get home by stepping as near to the house as they can, mostly, but never into the pursuer's reach. */
export function plainShare(board: ChaseBoard, prefabId: number, random: Random): number {
  const { start, stepsFrom, after } = chaseOn(board, prefabId);
  const open = board.lines.filter(([, , who]) => who !== BBPlayerType.AI);
  const far = stepCounts(
    linksOf(
      board.points.length,
      open.map(([a, b]): Link => [a, b]),
    ),
    [exitPoint],
  );
  const home: Chase = { me: exitPoint, foe: exitPoint, gone: '' };
  const game: PlainPlay<Chase> = {
    *next(chase) {
      const steps = stepsFrom(chase).flatMap((to) => {
        const now = after(chase, to);
        return now === caught ? [] : [{ steps: far[to], now: now === won ? home : (now as Chase) }];
      });
      const distances = [...new Set(steps.map((step) => step.steps))].sort((a, b) => b - a);
      // Each is taken five times as often as the next worse one.
      for (const { steps: left, now } of steps) for (let i = 5 ** distances.indexOf(left); i > 0; i--) yield now;
    },
    isWon: ({ me }) => me === exitPoint,
    key: ({ me, foe, gone }) => `${me} ${foe} ${gone}`,
  };
  return plainWins(game, start, random, players) / players;
}

/** For each round the cups to pick, so that all end upside down. */
export function solveCups(
  cups: number,
  picks: number,
  rounds: number,
  turned: readonly number[] = [],
): string[] | undefined {
  if (!rounds) return turned.length === cups ? [] : undefined;
  const upright = Array.from({ length: cups }, (_, i) => i).filter((cup) => !turned.includes(cup));
  for (let back = Math.max(0, picks - upright.length); back <= Math.min(picks, turned.length); back++) {
    const over = upright.slice(0, picks - back);
    const rest = solveCups(cups, picks, rounds - 1, [...turned.slice(back), ...over]);
    if (rest) return [[...over, ...turned.slice(0, back)].join(), ...rest];
  }
  return undefined;
}
