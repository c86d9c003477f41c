/*
 * Starts a walker in a random direction and corrects its velocity at each contact. The physics
 * body moves it in between; update only mirrors the node to match.
 */
import { Component, Figure, type Point, stage } from '../../../engine';
import { RigidBody } from '../../../engine/physics';

/** A walker: it bounces about at a steady speed and looks where it goes. */
export class MoveItem extends Component {
  moveSpeed = 20;
  scaleNum = 1;
  dir: Point = { x: 0, y: 0 };
  rigBody!: RigidBody;
  moveSpine?: Figure;

  override onLoad(): void {
    this.rigBody = this.node.get(RigidBody)!;
    // Gives -1, 1 or, in place of 0, 0.2, so no walker starts at rest.
    const draw = () => Math.floor(3 * stage.random()) - 1 || 0.2;
    this.walk({ x: draw(), y: draw() });
    this.moveSpine = this.node.children[0].get(Figure);
    this.moveSpine?.play('yidong', true);
    this.node.scale = this.scaleNum;
  }
  override update(): void {
    this.node.scaleX = this.rigBody.velocity.x < 0 ? this.scaleNum : -this.scaleNum;
  }
  onBeginContact(): void {
    const { x, y } = this.rigBody.velocity;
    // Dividing by it leaves a direction of length 1, so that moveSpeed is the exact pace after the
    // bounce.
    const speed = Math.hypot(x, y);
    // Who was stopped dead turns round.
    this.walk(speed ? { x: x / speed, y: y / speed } : { x: -this.dir.x, y: -this.dir.y });
  }

  private walk(dir: Point): void {
    this.dir = dir;
    this.rigBody.velocity = { x: dir.x * this.moveSpeed, y: dir.y * this.moveSpeed };
  }
}
