import { Component, tween } from '../../../engine';
import type { RigidBody } from '../../../engine/physics';

/** A zone in which balls take on the sideways speed of the air. Its children are gusts that drift through it. */
export class BSWindLogic extends Component {
  speed = 0;

  override start(): void {
    const way = Math.sign(this.speed) * 130;
    for (const [i, gust] of this.node.children.entries()) {
      const drift = tween(gust)
        .set({ x: gust.x - way / 2, opacity: 0 })
        .by(0.4, { x: way / 2, opacity: 255 })
        .by(0.4, { x: way / 2, opacity: -255 })
        .forever();
      this.scheduleOnce(() => drift.start(), (i * 0.29) % 0.8);
    }
  }

  blow(body: RigidBody): void {
    const { x, y } = body.velocity;
    body.velocity = { x: x + 0.3 * (this.speed - x), y };
  }
}
