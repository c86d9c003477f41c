import { Component, type Node, tween } from '../../../engine';
import { FSBullet } from './FSBullet';

/** Pushes the bullets in its draught, which is its node's box, sideways. */
export class FSFanner extends Component {
  bullets!: Node;
  /** The blow of one step. */
  power = 3;

  override onLoad(): void {
    tween(this.node.child('blades')!).by(0.4, { angle: -360 }).forever().start();
    tween(this.node.child('air')!).set({ x: 170, opacity: 255 }).to(0.45, { x: 230, opacity: 70 }).forever().start();
  }

  override update(): void {
    const impulse = { x: Math.sign(this.node.scaleX) * this.power, y: 0 };
    for (const bullet of this.bullets.children)
      if (this.node.holds(bullet.worldPlace)) bullet.get(FSBullet)!.shoot(impulse, undefined, false, false);
  }
}
