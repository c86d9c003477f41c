import { Component, Figure, type Tween, tween } from '../../../engine';
import type { Outline } from '../../../kits/shapes/outline';
import { announce } from '../common/turns/announce';
import { CatchCowEventDef, type Throw } from './CatchCowEventDef';
import { CatchCowSoundMgr } from './CatchCowSoundMgr';

/** Swings the lasso, throws it, and pulls in what it has caught. */
export class CatchCowHand extends Component {
  /** Seconds of the pull, and how far down it goes. */
  handPullRopeTime = 1;
  handPullRopeDis = 100;
  /** The loop, where it lands. */
  polygons!: Outline;
  /** A throw is under way. */
  isCatch = false;
  private restY = 0;
  private pull?: Tween;

  /** The lasso is in the air. */
  get isThrowing(): boolean {
    return this.skeleton.playing() === 'rengshengzi';
  }
  private get skeleton(): Figure {
    return this.node.first(Figure)!;
  }

  override onLoad(): void {
    this.restY = this.node.y;
    this.rest();
  }

  catchCowPushRope(): void {
    if (!this.node.active || this.isCatch) return;
    this.isCatch = true;
    this.skeleton.play('rengshengzi').onEnd = () => this.checkCatch();
    CatchCowSoundMgr.playRopePushSound();
  }

  checkCatch(): void {
    const result = (caught: boolean) => (caught ? this.pullIn() : this.rest());
    announce(CatchCowEventDef.CatchCowCheckCatch, {
      handPolygon: this.polygons.world(),
      delayHide: this.handPullRopeTime,
      target: this.polygons.node,
      suc: result,
      fail: result,
    } satisfies Throw);
  }

  onPauseGame(): void {
    this.pull?.pause();
    this.skeleton.timeScale = 0;
  }
  onResumeGame(): void {
    this.pull?.resume();
    this.skeleton.timeScale = 1;
  }

  private pullIn(): void {
    this.skeleton.play('lashengzi', true);
    this.pull = tween(this.node)
      .by(this.handPullRopeTime, { y: -this.handPullRopeDis })
      .call(() => this.rest())
      .start();
  }
  private rest(): void {
    this.node.y = this.restY;
    this.skeleton.play('taoshen', true);
    this.isCatch = false;
  }
}
