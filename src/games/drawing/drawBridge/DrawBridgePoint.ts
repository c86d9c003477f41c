import { Component, type Point } from '../../../engine';

/** A peg of the grid; planks are known only by the pegs that they join. */
export class DrawBridgePoint extends Component {
  initLinkPoints: readonly Point[] = [];
  rowCol: Point = { x: 0, y: 0 };
  private readonly linkPoints: Point[] = [];

  addLinkPoint({ x, y }: Point): void {
    if (!this.hasLinkPoint({ x, y })) this.linkPoints.push({ x, y });
  }
  hasLinkPoint({ x, y }: Point): boolean {
    return this.linkPoints.some((link) => link.x === x && link.y === y);
  }
}
