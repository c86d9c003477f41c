import type { Node, Point } from '../../../engine';

/** One contact of the rope with a pillar; all points are the world's. */
export class LTColumnWrap {
  readonly columnWorldPos: Point;
  /** Where the rope met the pillar. */
  readonly startWorldPos: Point;
  /** Where it now leaves for the hand. */
  readonly preTangentWorldPos: Point;
  /** How far it has turned between the two, anticlockwise. */
  rad = 0;

  constructor(
    readonly column: Node,
    { x, y }: Point,
  ) {
    this.columnWorldPos = column.worldPlace;
    this.startWorldPos = { x, y };
    this.preTangentWorldPos = { x, y };
  }

  get radius(): number {
    return this.column.width / 2;
  }
}
