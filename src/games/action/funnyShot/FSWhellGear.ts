/*
 * Turns the gear and sends it from point to point for ever: each finished tween picks the next
 * index and calls move again.
 */
import { type Node, type Point, tween } from '../../../engine';
import { FSDestroyBullet } from './FSDestroyBullet';

export enum MoveType {
  循环 = 0,
  反向 = 1,
}

/** A spinning gear on a route; the route's points are the children of its first child. */
export class FSWhellGear extends FSDestroyBullet {
  moveSpeed = 100;
  addOrignalPos = false;
  moveType = MoveType.循环;
  private route: Point[] = [];
  private index = 0;
  private step = 1;

  override onLoad(): void {
    const { node } = this;
    // Read before destroyChildren, and kept in the parent's coordinates, in which the gear moves.
    this.route = node.children[0].children.map((marker) => this.convertPos(marker));
    if (this.addOrignalPos || this.route.length === 1) {
      this.route.unshift({ x: node.x, y: node.y });
      this.index = 1;
    }
    node.destroyChildren();
    tween(node).by(1, { angle: -300 }).forever().start();
    this.move();
  }

  convertPos(marker: Node): Point {
    return this.node.parent!.toLocal(marker.worldPlace);
  }

  move(): void {
    const { node, route } = this;
    const { x, y } = route[this.index];
    tween(node)
      .to(Math.hypot(x - node.x, y - node.y) / this.moveSpeed, { x, y })
      .call(() => {
        // With two points, index 1 has no successor, so step becomes -1 and the gear goes back to
        // 0; in the other mode % wraps round.
        if (this.moveType === MoveType.反向 && !route[this.index + this.step]) this.step *= -1;
        this.index = (this.index + this.step) % route.length;
        this.move();
      })
      .start();
  }
}
