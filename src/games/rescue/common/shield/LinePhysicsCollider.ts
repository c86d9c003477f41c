import { Component, type Point } from '../../../../engine';
import { thinned } from '../../../../engine/geometry';
import { BodyCircle, BodyPolygon, type BodyShape, RigidBody } from '../../../../engine/physics';

const friction = 0.8;
/** How far a point may lie off a stretch that still counts as straight. */
const slack = 1.5;

/** Makes a line solid. Every stretch is a shape of its own, since a stroke may cross itself. */
export default class LinePhysicsCollider extends Component {
  /** The middle of the line, in the node's space. */
  points: readonly Point[] = [];
  lineWidth = 10;
  gravityScale = 1;
  private shapes: BodyShape[] = [];

  apply(): void {
    const { node, gravityScale } = this;
    // One straight stretch in place of many, or a long scribble would hold up the screen when the finger lifts.
    const points = thinned(this.points, slack);
    const radius = this.lineWidth / 2;
    const stretches = points.slice(1).map((to, i) => {
      const from = points[i];
      const share = radius / Math.hypot(to.x - from.x, to.y - from.y);
      const beside = ({ x, y }: Point, side: number) => ({
        x: x - side * share * (to.y - from.y),
        y: y + side * share * (to.x - from.x),
      });
      const corners = [beside(from, 1), beside(from, -1), beside(to, -1), beside(to, 1)];
      return node.addComponent(BodyPolygon, { points: corners, friction });
    });
    const tips = [points[0], points[points.length - 1]].map((offset) =>
      node.addComponent(BodyCircle, { offset, radius, friction }),
    );
    this.shapes = [...stretches, ...tips];
    node.addComponent(RigidBody, { gravityScale });
  }

  override onDestroy(): void {
    for (const shape of this.shapes) this.node.removeComponent(shape);
  }
}
