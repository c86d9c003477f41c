import { Component, ease, type Point, PolygonCollider, tween } from '../../engine';

/** Stops clips until the pen that bears its key has left. */
export class OCLockNode extends Component {
  /** It follows its pen off the table, by the same way. */
  destroyLockNode(way: Point): void {
    const { node } = this;
    const collider = node.get(PolygonCollider);
    if (collider) node.removeComponent(collider);
    tween(node)
      .to(0.15, { scale: 1.3 }, ease.backOut)
      .by(0.4, { ...way }, ease.quadIn)
      .call(() => node.destroy())
      .start();
  }
}
