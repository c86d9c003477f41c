/*
 * Walks the role sideways on each call of onUpdateLoop and turns it at fixed limits or, after a
 * pause, at an obstacle. Collisions decide the end: the exit leads to a win, a deadly thing at the
 * body to a loss. Once isGameOver is set, both walking and further collisions are ignored.
 */
import { type Collider, Component, tween } from '../../../../engine';
import { loop, report } from '../logics/ERLogicBase';

export enum ShaftTag {
  Body = 1,
  Deadly,
  Obstacle,
  Exit,
  Sensor,
}

/** Walks to and fro, and turns at whatever its sensor meets. */
export class ERChiLunRoleLogic extends Component {
  moveDeltaX = 2;
  moveMaxX = 200;
  /** The left turning point. */
  moveMaxY = -200;
  isMove = false;
  isGameOver = false;

  override onLoad(): void {
    loop(this.node, 'yidong');
    this.isMove = true;
  }

  onUpdateLoop(): void {
    const { node } = this;
    if (this.isGameOver || !this.isMove) return;
    // Sets the direction outright instead of flipping it, so a role beyond the limit cannot flip
    // to and fro.
    if (node.x >= this.moveMaxX) this.moveDeltaX = -2;
    if (node.x <= this.moveMaxY) this.moveDeltaX = 2;
    this.face();
    node.x += this.moveDeltaX;
  }

  onCollisionEnter(other: Collider, self: Collider): void {
    if (this.isGameOver) return;
    const isDeadly = other.tag === ShaftTag.Body || other.tag === ShaftTag.Deadly;
    if (self.tag === ShaftTag.Sensor && (isDeadly || other.tag === ShaftTag.Obstacle)) this.stopMove();
    if (other.tag === ShaftTag.Exit) {
      // Set at once, though the win is reported 1.4 seconds later, so nothing can kill the role on
      // its way out.
      this.isGameOver = true;
      this.node.scaleX = 1.5;
      tween(this.node)
        .delay(0.3)
        .to(1, { x: 200 })
        .to(0.1, { opacity: 0 })
        .call(() => report(true))
        .start();
    }
    if (self.tag === ShaftTag.Body && isDeadly) {
      this.playShiBai();
      report(false);
    }
  }

  stopMove(): void {
    // A second contact during the pause is ignored; two scheduled turns would cancel each other
    // out.
    if (!this.isMove) return;
    this.isMove = false;
    this.scheduleOnce(() => {
      this.isMove = true;
      this.moveDeltaX *= -1;
      // Whatever the sensor still met on the old side would turn it back, against the wall for good.
      this.face();
    }, 0.5);
  }
  playShiBai(): void {
    this.isGameOver = true;
    loop(this.node, 'shibai');
  }

  /**
   * Mirrors the node, which also puts the sensor on the side the role walks towards.
   */
  private face(): void {
    this.node.scaleX = this.moveDeltaX >= 0 ? 1.5 : -1.5;
  }
}
