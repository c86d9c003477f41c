import { App } from '../../../../core/app/App';
import { EventDef } from '../../../../core/app/EventDef';
import { type Collider, Component, Figure } from '../../../../engine';
import { RigidBody } from '../../../../engine/physics';
import { RopeCutRescueEvent } from '../../../../kits/rescue/RopeCutRescueEvent';
import { fallenTag } from './CutPaveRoadTextuerPlusBase';

/** By this tag walkers and balls know the goal. */
export const goalTag = 3;

/** Walks straight on once the time for cutting is over, whatever lies in the way. */
export class CutPaveRoadRoleLogic extends Component {
  gravityScale = 2.5;
  /** How fast it hops when ground falls on it, or when it steps on fallen ground. */
  speedY = 0;
  speedX = 110;

  roleRigidbody!: RigidBody;
  roleSpine?: Figure;
  isMoveForward = false;
  isJump = false;
  isArriveEnd = false;
  /** It has toppled over. */
  isDeath = false;
  /** Its time has run out. */
  isGameOver = false;

  override onLoad(): void {
    this.roleRigidbody = this.node.get(RigidBody)!;
    this.roleRigidbody.gravityScale = this.gravityScale;
    this.listenTo(App.inst, RopeCutRescueEvent.DrawLineEnd, this.onStartMove);
    this.listenTo(App.inst, EventDef.CountDownTimeFinish, this.onTimeFinish);
    this.roleSpine = this.node.first(Figure);
    this.playRoleAnimation('daiji', true);
  }

  onStartMove(): void {
    this.playRoleAnimation('yidong', true);
    this.isMoveForward = true;
  }

  /** In every step once the time for cutting is over. */
  onUpdate(_dt: number): void {
    if (this.isGameOver || this.isDeath) return;
    const body = this.roleRigidbody;
    if (this.isArriveEnd) {
      this.go(0);
      return;
    }
    if (this.hasToppled()) {
      this.topple();
      return;
    }
    if (this.isJump) {
      body.velocity = { x: 0, y: this.speedY };
      this.isJump = false;
    } else if (this.isMoveForward) this.go(this.speedX);
  }

  onCollisionEnter(other: Collider): void {
    if (this.isGameOver) return;
    if (other.tag === fallenTag) this.onFallenGround();
    else if (other.tag === goalTag && !this.isDeath) {
      App.inst.dispatchEventWith(EventDef.GameOver, { result: true, endNode: other.node });
      this.isArriveEnd = true;
      this.isMoveForward = false;
      this.roleRigidbody.velocity = { x: 0, y: 0 };
    }
  }

  playRoleAnimation(name: string, loop: boolean): void {
    this.roleSpine?.play(name, loop);
  }
  /** Plays one motion, or the first of two once and then the second one. */
  playRoleAnimArr(names: readonly string[], loop: boolean): void {
    const [first, second] = names;
    if (names.length === 1) this.playRoleAnimation(first, loop);
    if (names.length !== 2 || !this.roleSpine) return;
    this.roleSpine.play(first).onEnd = () => this.playRoleAnimation(second, true);
  }

  protected hasToppled(): boolean {
    return Math.abs(this.node.angle) > 90;
  }
  protected topple(): void {
    this.isDeath = true;
    App.inst.dispatchEventWith(EventDef.GameOver, { result: false, endNode: this.node });
    this.isMoveForward = false;
  }
  protected onFallenGround(): void {
    this.isJump = true;
  }
  private go(x: number): void {
    this.roleRigidbody.velocity = { x, y: this.roleRigidbody.velocity.y };
  }
  private onTimeFinish(): void {
    this.isGameOver = true;
  }
}
