import { Component, type Point } from '../../../engine';
import { BBPoint } from './BBPoint';

/** Its children are the points of the board. */
export class BBPointMgr extends Component {
  static inst: BBPointMgr;
  points: BBPoint[] = [];

  override onLoad(): void {
    BBPointMgr.inst = this;
    this.points = this.node.all(BBPoint);
  }

  get pointNum(): number {
    return this.node.children.length;
  }
  /** Read anew each time: the board follows the size of the screen. */
  getPointWorldPosById(id: number): Point {
    return this.points.find((point) => point.id === id)!.node.worldPlace;
  }
  offer(ids: readonly number[]): void {
    for (const point of this.points) point.offered = ids.includes(point.id);
  }
}
