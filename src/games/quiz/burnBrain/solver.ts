import { BBPlayerType, type ChaseBoard, exitPoint, frail, startPoints } from './BBDef';
import { BBMoveLogic, joins } from './BBMoveLogic';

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
      movePlayerType: movePlayerType === frail ? BBPlayerType.全部 : movePlayerType,
      lineLength: Math.round(Math.hypot(points[a][0] - points[b][0], points[a][1] - points[b][1])),
    })),
    points.length,
    prefabId,
  );

/** A board's rules, after some of its rotten bridges have broken under a step. */
function afterSteps(board: ChaseBoard, prefabId: number) {
  const known = new Map<string, BBMoveLogic>();
  return {
    /** Names what is broken, and stays the same where a step breaks nothing. */
    broken: (before: string, from: number, to: number): string => {
      const i = board.lines.findIndex(([a, b, who]) => who === frail && joins([a, b], from, to));
      return i < 0 || before.includes(`<${i}>`) ? before : `${before}<${i}>`;
    },
    moves: (broken: string): BBMoveLogic => {
      const lines = board.lines.filter((_, i) => !broken.includes(`<${i}>`));
      if (!known.has(broken)) known.set(broken, movesOf({ ...board, lines }, prefabId));
      return known.get(broken)!;
    },
  };
}

/** Walks through all that can happen on a board: both pursuers answer by fixed rules. */
export function survey(board: ChaseBoard, prefabId: number): Survey {
  const { broken, moves } = afterSteps(board, prefabId);
  const breaks = board.lines.some((line) => line[2] === frail);
  const states = [{ me: startPoints[0] as number, foe: startPoints[1] as number, gone: '', way: [] as number[] }];
  const next: number[][] = [];
  let way: number[] | undefined;
  for (const state of states) {
    const outcome = (to: number): number => {
      if (to === exitPoint) {
        way ??= [...state.way, to];
        return won;
      }
      const behind = broken(state.gone, state.me, to);
      const foe =
        board.pursuer === 'hunter'
          ? moves(behind).aiSelectMovePointByFlody(state.foe, to)
          : (moves(behind).aiSelectMovePoint(state.foe, state.me, to) ?? state.foe);
      if (foe === to) return caught;
      const gone = broken(behind, state.foe, foe);
      const known = states.findIndex((other) => other.me === to && other.foe === foe && other.gone === gone);
      return known >= 0 ? known : states.push({ me: to, foe, gone, way: [...state.way, to] }) - 1;
    };
    const steps = moves(state.gone).stepsFrom(state.me);
    next.push(steps.filter((to) => to !== state.foe).map(outcome));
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
