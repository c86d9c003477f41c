import type { Node } from '../../../../../engine';
import type { PLCLinePoint } from './PLCLinePoint';

/** The id at a line's end that has no port. */
export const noPort = -1;

/** One pipe of a group, from the port `left` to the port `right`. */
export class PLCPipeLine {
  /** Whether the preview of the editing aids draws it. */
  showCurve = true;

  constructor(
    readonly left: number,
    readonly right: number,
    readonly points: PLCLinePoint[],
    /** Under which its liquid is drawn. */
    readonly root?: Node,
  ) {}

  init(): void {
    for (const point of this.points) point.init();
  }

  touches(portId: number): boolean {
    return this.left === portId || this.right === portId;
  }

  endAt(portId: number): PLCLinePoint {
    return this.points[this.left === portId ? 0 : this.points.length - 1];
  }

  /** A copy of the same curve that begins at that port. */
  from(portId: number): PLCPipeLine {
    const points = this.points.map((point) => point.clone());
    const isTurned = this.left !== portId;
    if (isTurned) {
      for (let i = 1; i < points.length - 1; i++) points[i].ctrl = { ...this.points[i].reverseCtrl };
      points.reverse();
    }
    const copy = new PLCPipeLine(portId, isTurned ? this.left : this.right, points, this.root);
    copy.init();
    return copy;
  }
}
