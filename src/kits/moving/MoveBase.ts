import { DataUtil } from '../../core/services/DataUtil';
import { Component, type Node, type Point } from '../../engine';
import { distance } from '../../engine/geometry';
import { MoveState } from './IMove';

/** Moves its node straight to a point. Its owner advances it, once a step. */
export abstract class MoveBase extends Component {
  moveSpeed = 0;
  _moveState = MoveState.Still;
  _startPos: Point = { x: 0, y: 0 };
  _endPos?: Point;
  _dirVec2: Point = { x: 0, y: 0 };
  /** By how much the last step passed the end point. */
  overLen = 0;

  get moveScaleX(): number {
    return this._dirVec2.x;
  }

  onUpdate(dt: number): void {
    if (this._moveState === MoveState.Still || !this._endPos) return;
    const { _startPos: start, _endPos: end, _dirVec2: direction, node } = this;
    const step = dt * this.moveSpeed;
    const x = node.x + step * direction.x;
    const y = node.y + step * direction.y;
    const rest = distance(end, start) - distance({ x, y }, start);
    if (rest > 0) {
      node.x = x;
      node.y = y;
    } else {
      this.overLen = Math.abs(rest);
      this.overPos();
    }
  }

  /** A running leg goes on unless `force` is set; a held one is replaced. */
  startMove(point: Point | undefined, force = false): void {
    if (!point || (this._moveState === MoveState.Moving && !force)) return;
    const { x, y } = this.node;
    this._startPos = { x, y };
    this._endPos = { x: point.x, y: point.y };
    this._dirVec2 = direction(this._startPos, point);
    this._moveState = MoveState.Moving;
  }
  stopMove(): void {
    this._endPos = undefined;
    this._moveState = MoveState.Still;
  }
  pauseMove(): void {
    this._moveState = MoveState.Pause;
  }
  /** Held between two legs, it has none to go on with. */
  resumeMove(): void {
    this._moveState = this._endPos ? MoveState.Moving : MoveState.Still;
  }

  /** Without a value the node faces the way it moves. */
  setScaleX(node: Node = this.node, scaleX?: number): void {
    if (scaleX) node.scaleX = scaleX;
    else if (this.moveScaleX) node.scaleX = Math.sign(this.moveScaleX) * this.getAbsScaleX(node);
  }
  getAbsScaleX(node: Node): number {
    return Math.abs(node.scaleX);
  }
  setAngle(): void {
    this.node.angle = DataUtil.radToAngle(Math.atan2(this._dirVec2.y, this._dirVec2.x));
  }

  overPos(): void {
    if (this._endPos) this.put(this._endPos);
    this.stopMove();
  }

  protected put({ x, y }: Point): void {
    this.node.x = x;
    this.node.y = y;
  }
}

/** The unit vector from a to b; none between equal points. */
export function direction(a: Point, b: Point): Point {
  const length = distance(a, b);
  return length ? { x: (b.x - a.x) / length, y: (b.y - a.y) / length } : { x: 0, y: 0 };
}
