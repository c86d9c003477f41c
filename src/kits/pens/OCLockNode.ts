import { Component, ease, PolygonCollider, tween } from '../../engine';

/** Stops clips until the pen that bears its key has left. */
export class OCLockNode extends Component {
  destroyLockNode(): void {
    const { node } = this;
    const collider = node.get(PolygonCollider);
    if (collider) node.removeComponent(collider);
    tween(node)
      .to(0.15, { scale: 1.4, angle: node.angle + 15 }, ease.backOut)
      .to(0.25, { scale: 0, opacity: 0 }, ease.quadIn)
      .call(() => node.destroy())
      .start();
  }
}
