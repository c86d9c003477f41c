import { type ChaseBoard, exitPoint, startPoints } from './BBDef';
import { BBMoveLogic } from './BBMoveLogic';

const [won, caught] = [-1, -2];

interface Survey {
  /** The points of a shortest win. */
  way?: number[];
  /** The share of random walks that get home. */
  luck: number;
  /** Whether two moves can lead to where one neither wins any more nor gets caught. */
  strands: boolean;
}

export const movesOf = ({ points, lines }: ChaseBoard, prefabId: number) =>
  new BBMoveLogic(
    lines.map(([a, b, movePlayerType]) => ({
      pair: [a, b],
      movePlayerType,
      lineLength: Math.round(Math.hypot(points[a][0] - points[b][0], points[a][1] - points[b][1])),
    })),
    points.length,
    prefabId,
  );

/** Walks through all that can happen on a board: both pursuers answer by fixed rules. */
export function survey(board: ChaseBoard, prefabId: number): Survey {
  const moves = movesOf(board, prefabId);
  const steps = board.points.map((_, id) => moves.stepsFrom(id));
  const states = [{ me: startPoints[0] as number, foe: startPoints[1] as number, way: [] as number[] }];
  const next: number[][] = [];
  let way: number[] | undefined;
  for (const state of states) {
    const outcome = (to: number): number => {
      if (to === exitPoint) {
        way ??= [...state.way, to];
        return won;
      }
      const foe =
        board.pursuer === 'hunter'
          ? moves.aiSelectMovePointByFlody(state.foe, to)
          : (moves.aiSelectMovePoint(state.foe, state.me, to) ?? state.foe);
      if (foe === to) return caught;
      const known = states.findIndex((other) => other.me === to && other.foe === foe);
      return known >= 0 ? known : states.push({ me: to, foe, way: [...state.way, to] }) - 1;
    };
    next.push(steps[state.me].filter((to) => to !== state.foe).map(outcome));
  }
  if (!way) return { luck: 0, strands: true };
  let luck = states.map(() => 0);
  let lasts = states.map(() => true);
  for (let turn = 0; turn < 24; turn++) {
    luck = next.map((row) => row.reduce((sum, to) => sum + (to === won ? 1 : (luck[to] ?? 0)) / row.length, 0));
    lasts = next.map((row) => row.some((to) => lasts[to]));
  }
  // A player who can't move at all would wait for ever too.
  const strands = states.some((state, i) => !next[i].length || (state.way.length <= 2 && !luck[i] && lasts[i]));
  return { way, luck: luck[0], strands };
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
