import { Component, Graphics, type Node, type Point, tween } from '../../engine';

/** Far enough to cover the largest screen from any place of the map. */
const reach = 2400;
/** Of the circle, and of the dim one around it. */
const [bright, dim] = [150, 215];

/** It is dark while somebody is sought, but for a circle of light around him who seeks. */
export class Torch extends Component {
  bearer?: Node;

  override onLoad(): void {
    const pen = this.node.addComponent(Graphics, { strokeColor: '#1D1450', strokeAlpha: 0.3, lineWidth: reach });
    for (const radius of [bright, dim]) {
      pen.circle(0, 0, radius + reach / 2);
      pen.stroke();
    }
    this.node.opacity = 0;
  }

  override lateUpdate(): void {
    if (!this.bearer) return;
    this.node.x = this.bearer.x;
    this.node.y = this.bearer.y + 30;
  }

  /** Whether its light falls on a place of the map. */
  lights({ x, y }: Point): boolean {
    return Boolean(this.bearer?.active) && Math.hypot(x - this.node.x, y - this.node.y) < dim;
  }

  shine(on: boolean): void {
    tween(this.node)
      .to(0.3, { opacity: on ? 255 : 0 })
      .start();
  }
}
