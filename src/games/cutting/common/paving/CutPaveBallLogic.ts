import { App } from '../../../../core/app/App';
import { EventDef } from '../../../../core/app/EventDef';
import { type Collider, Component } from '../../../../engine';
import { BodyCircle, RigidBody } from '../../../../engine/physics';
import { goalTag } from './CutPaveRoadRoleLogic';

/** By this tag a ball knows where it is lost. */
export const lostTag = 4;

/** A ball that appears when it is kicked and then rolls where the ground leads it. */
export class CutPaveBallLogic extends Component {
  /** The kick, in newtons. */
  forceX = 30000;
  forceY = 1000;
  /** A golf ball disappears in its hole. */
  isGefBall = false;

  ballRigidbody!: RigidBody;
  isGameOver = false;

  override onLoad(): void {
    this.ballRigidbody = this.node.get(RigidBody)!;
    this.listenTo(App.inst, EventDef.CountDownTimeFinish, this.onTimeFinish);
  }

  startPlayFootBall(): void {
    this.ballRigidbody.force({ x: this.forceX, y: this.forceY }, this.node.worldPlace);
    this.ballRigidbody.spin(1000);
  }

  onCollisionEnter(other: Collider): void {
    if (this.isGameOver || (other.tag !== goalTag && other.tag !== lostTag)) return;
    const result = other.tag === goalTag;
    App.inst.dispatchEventWith(EventDef.GameOver, { result, endNode: other.node });
    this.node.get(BodyCircle)!.restitution = 0;
    this.ballRigidbody.velocity = { x: 0, y: 0 };
    if (result && this.isGefBall) this.node.active = false;
  }

  private onTimeFinish(): void {
    this.isGameOver = true;
  }
}
