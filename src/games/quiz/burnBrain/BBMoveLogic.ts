import { FloydArithmetic } from '../../../kits/graphs/FloydArithmetic';
import type { Link } from '../../../kits/graphs/links';
import { BBPlayerType, exitPoint } from './BBDef';

/** A line as the rules see it. */
export interface Way {
  readonly pair: Link;
  readonly movePlayerType: BBPlayerType;
  readonly lineLength: number;
  /** Nobody gets over it any more. */
  readonly isBroken?: boolean;
}

/** On these boards a follower that has lost the track has its own rule. */
const watchfulBoards = [56001, 56016, 56025, 56026, 56032, 56081, 56096, 56101];

export const joins = (pair: Link, a: number, b: number) => pair.includes(a) && pair.includes(b);

/** The steps of a chase, without nodes: for the board and for the solver. */
export class BBMoveLogic {
  readonly matrix: number[][];
  private readonly floyd: FloydArithmetic;

  constructor(
    private readonly lines: readonly Way[],
    readonly pointNum: number,
    private readonly prefabId: number,
  ) {
    const row = (a: number) => Array.from({ length: pointNum }, (_, b) => (a === b ? 0 : Number.POSITIVE_INFINITY));
    this.matrix = Array.from({ length: pointNum }, (_, a) => row(a));
    this.floyd = FloydArithmetic.create(this.matrix, pointNum);
    const onlySelfMove = this.getDataByType(BBPlayerType.自己);
    this.updateFloyd(this.openTo(BBPlayerType.AI).filter(([a, b]) => !onlySelfMove.some((own) => joins(own, a, b))));
  }

  getDataByType(type: BBPlayerType): Link[] {
    return this.lines.filter((line) => line.movePlayerType === type && !line.isBroken).map((line) => line.pair);
  }
  getLineLength([a, b]: Link): number {
    return this.lines.find(({ pair }) => pair[0] === a && pair[1] === b)?.lineLength ?? Number.POSITIVE_INFINITY;
  }

  /** Enters lines into the hunter's map, or takes them out. It never walks over the exit. */
  updateFloyd(pairs: readonly Link[], connect = true): void {
    for (const pair of pairs) {
      if (!pair.every((end) => end > exitPoint && end < this.pointNum)) continue;
      const [a, b] = pair;
      this.matrix[a][b] = this.matrix[b][a] = connect ? this.getLineLength(pair) : Number.POSITIVE_INFINITY;
    }
    console.log('查看更新后的矩阵', this.matrix);
    this.floyd.updateGraph(this.matrix, this.pointNum).floyd();
  }

  /** Where the player's lines lead from a point. */
  stepsFrom(id: number): number[] {
    return this.openTo(BBPlayerType.自己)
      .filter((pair) => pair.includes(id))
      .map(([a, b]) => (a === id ? b : a));
  }

  /** The follower's step after the player has gone from `lastId` to `otherId`; none where it finds no line. */
  aiSelectMovePoint(curId: number, lastId: number, otherId: number): number | undefined {
    const own = this.openTo(BBPlayerType.AI).filter((pair) => pair.includes(curId));
    const line =
      own.find((pair) => pair.includes(otherId)) ??
      own.find((pair) => pair.includes(lastId)) ??
      this.withoutTrack(own, otherId);
    return line && (line[0] === curId ? line[1] : line[0]);
  }

  /** The hunter's step. */
  aiSelectMovePointByFlody(curId: number, otherId: number): number {
    return this.floyd.getPath(curId, otherId)[1];
  }

  private withoutTrack(own: readonly Link[], otherId: number): Link | undefined {
    if (!watchfulBoards.includes(this.prefabId)) return own[0];
    if (otherId === 3) return own.find(([a, b]) => Math.abs(a - b) === 5);
    return otherId === 7 ? own.find((pair) => pair.includes(8)) : undefined;
  }

  private openTo(type: BBPlayerType): Link[] {
    return [...this.getDataByType(BBPlayerType.全部), ...this.getDataByType(type)];
  }
}
