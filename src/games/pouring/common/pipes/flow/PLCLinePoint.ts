import type { Point } from '../../../../../engine';

/**
 * A point of a pipe with its Bezier handle. In a chain the first point's `ctrl` leads out of it; every later point's
 * leads in, and its mirror leads on. All places of a pipe level lie in the board's space, which no screen changes.
 */
export class PLCLinePoint {
  readonly reverseCtrl: Point = { x: 0, y: 0 };

  constructor(
    public p: Point = { x: 0, y: 0 },
    public ctrl: Point = { x: 0, y: 0 },
  ) {}

  /** Writes the mirror of `ctrl` through `p`; `out` may be `ctrl` itself. */
  static setReverseCtrl(p: Point, ctrl: Point, out: Point): Point {
    out.x = 2 * p.x - ctrl.x;
    out.y = 2 * p.y - ctrl.y;
    return out;
  }

  init(): this {
    PLCLinePoint.setReverseCtrl(this.p, this.ctrl, this.reverseCtrl);
    return this;
  }

  clone(): PLCLinePoint {
    return new PLCLinePoint({ ...this.p }, { ...this.ctrl });
  }
}
