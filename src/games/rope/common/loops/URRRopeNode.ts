import { Component, type Point } from '../../../../engine';

/** An end piece of a loop. */
export class URRRopeNode extends Component {
  /** Of its round outline; more than the picture, for a fingertip. */
  radius = 52;

  pointInEdgePolygon({ x, y }: Point): boolean {
    return Math.hypot(x, y) <= this.radius;
  }
}
