import { BBPlayerType, type ChaseBoard, exitPoint, frail, startPoints } from './BBDef';
import { BBMoveLogic, joins } from './BBMoveLogic';

export const [won, caught] = [-1, -2];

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

/** `gone` names all bridges that have broken. */
export const isBroken = (gone: string, line: number) => gone.includes(`<${line}>`);

/** A board's rules, after some of its rotten bridges have broken under a step. */
function afterSteps(board: ChaseBoard, prefabId: number) {
  const known = new Map<string, BBMoveLogic>();
  return {
    /** Names what is broken, and stays the same where a step breaks nothing. */
    broken: (before: string, from: number, to: number): string => {
      const i = board.lines.findIndex(([a, b, who]) => who === frail && joins([a, b], from, to));
      return i < 0 || isBroken(before, i) ? before : `${before}<${i}>`;
    },
    moves: (broken: string): BBMoveLogic => {
      const lines = board.lines.filter((_, i) => !isBroken(broken, i));
      if (!known.has(broken)) known.set(broken, movesOf({ ...board, lines }, prefabId));
      return known.get(broken)!;
    },
  };
}

export interface Chase {
  me: number;
  foe: number;
  /** The rotten bridges that have broken. */
  gone: string;
}

/** The chase move by move: both pursuers answer by fixed rules. */
export function chaseOn(board: ChaseBoard, prefabId: number) {
  const { broken, moves } = afterSteps(board, prefabId);
  return {
    start: { me: startPoints[0], foe: startPoints[1], gone: '' } as Chase,
    stepsFrom: ({ me, foe, gone }: Chase): number[] =>
      moves(gone)
        .stepsFrom(me)
        .filter((to) => to !== foe),
    /** How things stand after a step and the pursuer's answer. */
    after({ me, foe, gone }: Chase, to: number): Chase | typeof won | typeof caught {
      if (to === exitPoint) return won;
      const behind = broken(gone, me, to);
      const next =
        board.pursuer === 'hunter'
          ? moves(behind).aiSelectMovePointByFlody(foe, to)
          : (moves(behind).aiSelectMovePoint(foe, me, to) ?? foe);
      return next === to ? caught : { me: to, foe: next, gone: broken(behind, foe, next) };
    },
  };
}
