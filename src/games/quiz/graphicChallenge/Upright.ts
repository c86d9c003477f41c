import { Component, type Node, type Point } from '../../../engine';

export interface Standing {
  node: Node;
  /** On the fence's middle line, and how far above it on the screen. */
  at: Point;
  lift: number;
}

/** Keeps a fence's pickets standing and its rails one above the other, however its node is turned. */
export class Upright extends Component {
  rails: readonly Standing[] = [];
  pickets: readonly Standing[] = [];
  private angle?: number;

  override onLoad(): void {
    this.update();
  }
  override update(): void {
    const { angle } = this.node;
    if (angle === this.angle) return;
    this.angle = angle;
    const up = { x: Math.sin((angle * Math.PI) / 180), y: Math.cos((angle * Math.PI) / 180) };
    for (const { node, at, lift } of [...this.rails, ...this.pickets]) {
      node.x = at.x + lift * up.x;
      node.y = at.y + lift * up.y;
    }
    for (const { node, at } of this.pickets) {
      node.angle = -angle;
      // The lower one stands in front, and all of them in front of the rails.
      node.zIndex = 2000 - Math.round(at.x * up.x + at.y * up.y);
    }
  }
}
