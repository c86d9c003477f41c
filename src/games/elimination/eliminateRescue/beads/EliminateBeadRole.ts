/*
 * Moves the role through four states, driven by contacts and by onUpdate. Feet on a floor set the
 * direction and start Moving; a bead leads to Idle, a shut gate to Wait, and the loss of the last
 * floor to Drop. onUpdate ends Idle after a delay, ends Wait once the gate can be passed, and
 * speeds up a fall. Exit and deadly shapes end the game, after which contacts are ignored.
 */
import { App } from '../../../../core/app/App';
import { EventDef } from '../../../../core/app/EventDef';
import { Component, Figure, type Point, tween } from '../../../../engine';
import { type BodyShape, type Contact, RigidBody } from '../../../../engine/physics';
import { BeadTag } from './BeadTag';
import { EliminateTrigger } from './EliminateTrigger';

export enum EliminateBeadRoleState {
  Idle,
  Moving,
  Drop,
  Wait,
}
const { Idle, Moving, Drop, Wait } = EliminateBeadRoleState;
/**
 * Indexed by state for the log, so the order must follow the enum.
 */
const stateNames = ['待机状态', '移动状态', '下降状态', '等待状态'];

/** Walks downhill by itself, and waits at beads and gates. */
export class EliminateBeadRole extends Component {
  speed = 10;
  dropAcc = 50;
  delayMove = 1;
  idleAnim = '';
  moveAnim = '';
  positiveX = 1;
  state = Drop;
  moveDir: Point = { x: 0, y: 0 };
  velocity: Point = { x: 0, y: 0 };
  dropSpeed = 0;
  moveTimeout = 0;
  isDelayMove = false;
  isGameOver = false;
  trigger?: EliminateTrigger;
  /**
   * Counts the floor shapes under the feet. Where two floors join, both may touch at once, and the
   * role drops only when the last one is left.
   */
  private floors = 0;

  override onLoad(): void {
    this.enter(Drop);
  }

  onBeginContact(_contact: Contact, self: BodyShape, other: BodyShape): void {
    if (this.isGameOver) return;
    if (self.tag === BeadTag.Feet && other.tag === BeadTag.Floor) this.land(other.node.angle);
    if (self.tag !== BeadTag.Body) return;
    if (other.tag === BeadTag.Bead && this.state === Moving) this.enter(Idle);
    else if (other.tag === BeadTag.Wall) this.drive({ x: 0, y: this.velocity.y });
    else if (other.tag === BeadTag.Gate) {
      this.trigger = other.node.get(EliminateTrigger);
      if (this.trigger && !this.trigger.canDrop) this.enter(Wait);
    } else if (other.tag === BeadTag.Exit) this.exit();
    else if (other.tag === BeadTag.Deadly) this.gameOver(false);
  }

  onEndContact(_contact: Contact, self: BodyShape, other: BodyShape): void {
    if (this.isGameOver) return;
    if (self.tag === BeadTag.Feet && other.tag === BeadTag.Floor) {
      console.log('离开地板');
      if (--this.floors === 0) this.enter(Drop);
    }
    // Leaving the bead only starts the delay; onUpdate does the moving.
    if (self.tag === BeadTag.Body && other.tag === BeadTag.Bead && this.state === Idle) this.isDelayMove = true;
  }

  onUpdate(dt: number): void {
    if (this.state === Idle) {
      this.moveTimeout = this.isDelayMove ? this.moveTimeout + dt : 0;
      // The small margin absorbs rounding in the summed frame times.
      if (!this.isDelayMove || this.moveTimeout < this.delayMove - 1e-6) return;
      this.isDelayMove = false;
      this.enter(Moving);
    } else if (this.state === Drop) {
      this.dropSpeed += this.dropAcc * dt;
      // The sideways speed is kept while falling. From level ground with the default values, 0.1
      // seconds add 5 to dropSpeed, so y is -5.
      this.drive({ x: this.velocity.x, y: this.speed * this.moveDir.y - this.dropSpeed });
    } else if (this.state === Wait && this.trigger?.canDrop) this.enter(Moving);
  }

  exit(): void {
    // Set before the fade, so that contacts during that half second cannot change the outcome.
    this.isGameOver = true;
    tween(this.node)
      .to(0.5, { opacity: 0 })
      .call(() => this.gameOver(true))
      .start();
  }

  gameOver(win: boolean): void {
    this.isGameOver = true;
    this.enter(Idle);
    // Played after enter(Idle), which would otherwise replace it with the idle animation.
    if (!win) this.node.get(Figure)?.play('shiwang', false);
    App.inst.dispatchEventWith(EventDef.GameOver, win);
  }

  private land(angle: number): void {
    console.log('碰到地板');
    this.floors++;
    // Yields a unit vector that points downhill: 30 degrees give about (-0.87, -0.5), -30 degrees
    // give (0.87, -0.5). Level ground counts as rightward, (1, 0).
    const slope = Math.tan((angle * Math.PI) / 180);
    const x = (slope > 0 ? -1 : 1) / Math.hypot(1, slope);
    this.moveDir = { x, y: x * slope };
    this.enter(Moving);
  }

  private enter(state: EliminateBeadRoleState): void {
    this.state = state;
    console.log(stateNames[state]);
    // A fall keeps the current animation and velocity; onUpdate takes over from there.
    if (state === Drop) return;
    this.node.get(Figure)?.play(state === Moving ? this.moveAnim : this.idleAnim, true);
    if (state !== Moving) {
      this.node.get(RigidBody)!.velocity = { x: 0, y: 0 };
      return;
    }
    this.dropSpeed = 0;
    // The sign of positiveX tells which way the artwork faces at positive scale.
    this.node.scaleX = Math.sign(this.positiveX) * (this.moveDir.x > 0 ? 1 : -1);
    this.drive({ x: this.moveDir.x * this.speed, y: this.moveDir.y * this.speed });
  }

  private drive(velocity: Point): void {
    // Remembered because falling and hitting a wall each keep one part of the last velocity.
    this.velocity = velocity;
    this.node.get(RigidBody)!.velocity = velocity;
  }
}
