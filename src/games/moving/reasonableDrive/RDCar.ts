import { Component, type Point, tween } from '../../../engine';
import { flyAlong } from '../../../kits/moving/Flight';
import { type Car, type Junction, next, pointOf, routeOf } from './streets';

const speed = 950;
/** How far before a junction its bend begins. */
const bend = 34;

/** A car in the jam. */
export class RDCar extends Component {
  car!: Car;
  /** The junctions that it has yet to clear, once it has been called. */
  claimed: Junction[] = [];
  isDriving = false;

  call(): void {
    this.claimed = routeOf(this.car);
    tween(this.node).to(0.06, { scale: 1.12 }).to(0.1, { scale: 1 }).start();
  }

  /** Out of town and out of sight. */
  leave(done: () => void): void {
    const { heading, turn } = this.car;
    const route = routeOf(this.car);
    const beyond = next(next(route.at(-1)!, heading + turn), heading + turn);
    this.drive([...route.slice(1), beyond].map(pointOf), done);
  }

  /** Into a car that stands at `obstacle`. */
  crash(obstacle: Point, done: () => void): void {
    const { heading, turn } = this.car;
    const [x, y] = next([0, 0], heading + turn);
    // Bumper to bumper, but not before its bend has ended.
    const junction = pointOf(this.car.ahead);
    const far = Math.max(1, (obstacle.x - junction.x) * x + (obstacle.y - junction.y) * y - 104);
    this.drive([{ x: junction.x + x * far, y: junction.y + y * far }], done, Math.min(bend, far / 2));
  }

  private drive(points: readonly Point[], done: () => void, after = bend): void {
    const { ahead, heading, turn } = this.car;
    const near = (quarter: number, far: number): Point => {
      const [x, y] = next([0, 0], quarter);
      return { x: pointOf(ahead).x + x * far, y: pointOf(ahead).y + y * far };
    };
    this.isDriving = true;
    flyAlong(this.node, [near(heading, -bend), near(heading + turn, after), ...points], speed, {
      onPoint: (i) => {
        if (i === 0)
          tween(this.node)
            .by(0.08, { angle: 90 * turn })
            .call(() => this.showTurned())
            .start();
        else if (i > 1) this.claimed.shift();
      },
      done,
    });
  }

  /** From now on the arrow points ahead. */
  private showTurned(): void {
    const [before, after] = this.node.children;
    if (!after) return;
    before.active = false;
    after.active = true;
  }
}
