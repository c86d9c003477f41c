/*
 * Lets an obstacle take over a shot: a bullet that touches it is removed and sets it moving,
 * deltaNum units a step in its set direction. Touching a sheep or a wolf stops it and reports the
 * end of the shot.
 */
import { App } from '../../../../core/app/App';
import { type Collider, Component } from '../../../../engine';
import { JianCiMoveType } from './board';
import { SheepGunEvent } from './SheepGunEvent';

const steps = {
  [JianCiMoveType.Up]: [0, 1],
  [JianCiMoveType.Down]: [0, -1],
  [JianCiMoveType.Left]: [-1, 0],
  [JianCiMoveType.Right]: [1, 0],
};

/** Takes the shot that strikes it, and travels in its place until it reaches somebody. */
export class JianCiLogic extends Component {
  JcMoveType = JianCiMoveType.Up;
  /** Units a step. */
  deltaNum = 2;
  isCanMove = false;

  onCollisionEnter({ node: other }: Collider): void {
    if (other.name === 'bullet') {
      // Needs at least one child; the first is shown from the hit on.
      this.node.children[0].active = true;
      other.remove();
      this.isCanMove = true;
    } else if (other.name === 'sheep' || other.name === 'wolf') {
      this.isCanMove = false;
      // The event carries true for a wolf and false for a sheep.
      App.inst.dispatchEventWith(SheepGunEvent.BulletGameOver, other.name === 'wolf');
    }
  }

  override update(): void {
    if (!this.isCanMove) return;
    const [x, y] = steps[this.JcMoveType];
    this.node.x += x * this.deltaNum;
    this.node.y += y * this.deltaNum;
  }
}
