/*
 * Poses a passenger and walks it through a list of points. Each leg sets its pose from its own
 * direction before it starts, and the callback runs after the last leg.
 */
import { assign, Component, Figure, type Point, stopTweens, tween } from '../../../engine';
import { distance } from '../../../engine/geometry';

export enum BrainOnBusAnimType {
  IdleLeft,
  IdleUp,
  MoveDown,
  MoveLeft,
  MoveRight,
  MoveUp,
  Sit,
}

const { IdleLeft, IdleUp, MoveDown, MoveLeft, MoveRight, MoveUp, Sit } = BrainOnBusAnimType;

function poseOf(from: Point, to: Point): BrainOnBusAnimType {
  const [x, y] = [to.x - from.x, to.y - from.y];
  // Equal distances count as vertical, and a leg of no length gives MoveDown.
  if (Math.abs(x) > Math.abs(y)) return x > 0 ? MoveRight : MoveLeft;
  return y > 0 ? MoveUp : MoveDown;
}

/** A passenger. */
export class BrainOnBusRole extends Component {
  type = 1;

  playAnim(pose: BrainOnBusAnimType): void {
    const figure = this.node.first(Figure)!;
    const motion = pose === IdleLeft || pose === IdleUp || pose === Sit ? 'daiji' : 'yidong';
    const size = pose === Sit ? 0.62 : 0.88;
    this.node.child('ticket')!.active = pose !== Sit;
    assign(figure.node, { scaleX: pose === IdleLeft || pose === MoveLeft ? -size : size, scaleY: size });
    // A motion already playing is left to run on, so turning a corner does not restart it.
    if (figure.playing() !== motion) figure.play(motion, true);
  }

  /** Ends the walk that is under way. */
  moveToTarget(points: readonly Point[], speed: number, done: () => void): void {
    stopTweens(this.node);
    const walk = tween(this.node);
    for (const [i, { x, y }] of points.entries()) {
      // The first leg starts from where the node stands now, each later one from the point before.
      const from = points[i - 1] ?? { x: this.node.x, y: this.node.y };
      walk.call(() => this.playAnim(poseOf(from, { x, y }))).to(distance(from, { x, y }) / speed, { x, y });
    }
    walk.call(done).start();
  }
}
