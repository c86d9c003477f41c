import type { Point } from '../../engine';
import { distance } from '../../engine/geometry';
import { MoveState } from './IMove';
import { direction, MoveBase } from './MoveBase';

/** Games put more into it, such as the pace of the finger. */
interface WayPoint {
  point: Point;
}

/** Walks along a list of points. What a step has left over at a point counts for the way to the next. */
export abstract class RouteMove<W extends WayPoint = WayPoint> extends MoveBase {
  _wayPoints?: W[];
  /** The point to which the next leg leads. */
  _wayPointIndex = 0;
  _isMoveAllWay = false;

  get isMoveAllWay(): boolean {
    return this._isMoveAllWay;
  }
  get haveWayPoint(): boolean {
    return this._wayPoints !== undefined;
  }
  get wayPoints(): W[] | undefined {
    return this._wayPoints;
  }

  /** Before every step. */
  abstract beforeMoveCallback(): void;
  /** Once, at the end of the route. */
  abstract moveAllCallback(): void;

  setWayPoints(list?: readonly W[]): void {
    if (!list) return;
    this._wayPoints = [...list];
    this._wayPointIndex = 0;
  }

  override onUpdate(dt: number): void {
    if (!this._wayPoints || this._isMoveAllWay) return;
    if (this._moveState === MoveState.Still && this._wayPointIndex >= this._wayPoints.length) {
      this._isMoveAllWay = true;
      this.moveAllCallback();
      return;
    }
    if (this._moveState === MoveState.Pause) return;
    if (this._moveState === MoveState.Still) {
      this.setMoveConfig();
      this._wayPointIndex++;
    }
    this.beforeMoveCallback();
    super.onUpdate(dt);
  }

  /** Begins a leg; subclasses then set its speed. */
  setMoveConfig(): void {
    this.startMove(this._wayPoints?.[this._wayPointIndex]?.point);
  }

  /** The step has passed the end point: the rest leads on, over several points if need be. */
  override overPos(): void {
    for (;;) {
      const next = this._wayPoints?.[this._wayPointIndex]?.point;
      const end = this._endPos;
      if (!next || !end) {
        super.overPos();
        return;
      }
      const rest = distance(next, end) - this.overLen;
      if (rest >= 0) {
        const { x, y } = direction(end, next);
        this.put({ x: end.x + this.overLen * x, y: end.y + this.overLen * y });
        this.stopMove();
        return;
      }
      this._wayPointIndex++;
      this.overLen = Math.abs(rest);
      this._endPos = next;
    }
  }
}
