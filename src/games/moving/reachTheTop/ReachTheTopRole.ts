/*
 * Moves the climber by a small state machine: up to topY, down to startY, then at rest again. The
 * game logic drives it frame by frame and may raise startY during a jump, which is how a new floor
 * takes hold. Being knocked off or winning leaves the machine, and from then on onUpdate no longer
 * moves it.
 */
import { App } from '../../../core/app/App';
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { BoxCollider, Component, ease, Figure, type Point, tween } from '../../../engine';
import { ReachTheTopEvent, ReachTheTopRoleState as State } from './ReachTheTopDef';

/** The climber: jumps straight up, and comes down on whatever floor it is given. */
export class ReachTheTopRole extends Component {
  /** Units a second, up and down alike. */
  jumpSpeed = 50;
  jumpHeight = 100;
  state = State.Idel;
  /**
   * Where the fall ends: the height it jumped from, unless a block has been landed on since.
   */
  private startY = 0;
  private topY = 0;

  private get figure(): Figure {
    return this.node.get(Figure)!;
  }

  onUpdate(dt: number): void {
    const { node, state } = this;
    if (state === State.Jump) {
      node.y = Math.min(this.topY, node.y + this.jumpSpeed * dt);
      // An exact comparison is enough, since Math.min yields topY itself once the step would pass
      // it.
      if (node.y === this.topY) this.state = State.Fall;
    } else if (state === State.Fall || state === State.ReadyFall) {
      node.y = Math.max(this.startY, node.y - this.jumpSpeed * dt);
      if (node.y > this.startY) return;
      // Before the event, because a listener may set Win, which must not be overwritten.
      this.state = State.Idel;
      this.figure.play('daiji', true);
      App.inst.dispatchEventWith(ReachTheTopEvent.onFallDown);
    }
  }

  /** Answers whether it does: in the air it can't. */
  jump(): boolean {
    if (this.state !== State.Idel) return false;
    this.startY = this.node.y;
    this.topY = this.startY + this.jumpHeight;
    this.state = State.Jump;
    this.figure.play('tiao1', false);
    PlaySoundMgr.playSound('tan');
    return true;
  }
  readyFallDown(): void {
    // Falls just like Fall, but the game logic no longer looks for a floor, so the landing motion
    // starts only once.
    this.state = State.ReadyFall;
    this.figure.play('tiao3', false);
  }
  setStartY(height: number): void {
    this.startY = height;
  }
  getCollidePoints(): Point[] {
    return this.node.get(BoxCollider)!.worldShape().points;
  }

  /** Knocked off the tower by a block of that speed. */
  fly(speed: number): void {
    const away = speed > 0 ? 1 : -1;
    // Keeps onUpdate from touching y while the tweens below move the figure.
    this.state = State.Collide;
    this.node.scaleX = -away;
    this.figure.play('shibai', false);
    tween(this.node)
      .by(0.5, { x: 150 * away }, ease.quadOut)
      .start();
    // Up by 60, then down by that and the drop: from y 100 it ends at 0, from 400 at 140.
    const drop = Math.min(this.node.y, 260);
    tween(this.node)
      .by(0.2, { y: 60 }, ease.quadOut)
      .by(0.45, { y: -60 - drop }, ease.quadIn)
      .start();
  }
  playWin(): void {
    this.state = State.Win;
    this.figure.play('shengli', true);
  }
}
