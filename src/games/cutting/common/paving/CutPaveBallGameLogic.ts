/*
 * Runs a level in which the end of cutting sets off a kick. The frame loop waits for `closeDraw`,
 * then `kick` animates the kicker and, after `ballDelayTime`, starts the ball through
 * `CutPaveBallLogic`. `onWin` and `onLoss` choose the closing animations.
 */
import { PlaySoundMgr } from '../../../../core/services/PlaySoundMgr';
import { Figure, type Node } from '../../../../engine';
import { physics } from '../../../../engine/physics';
import { LevelOutcome } from '../../../../flow/rules/LevelOutcome';
import { CutPaveBallLogic } from './CutPaveBallLogic';
import { PavingGameLogic } from './PavingGameLogic';

/** Cut ground falls and makes a track, along which a ball is then kicked into the goal. */
export class CutPaveBallGameLogic extends PavingGameLogic {
  /** Seconds from the end of cutting to the kick. */
  ballDelayTime = 0.5;
  yanhuaSpine?: Figure;

  playBallRole?: Figure;
  footBallLogic!: CutPaveBallLogic;
  isFootBallInNet = false;

  override onLoad(): void {
    super.onLoad();
    physics.enabled = true;
    this.playBallRole = this.node.child('role')?.first(Figure);
    this.footBallLogic = this.node.first(CutPaveBallLogic)!;
    this.playBallRole?.play('daiji', true);
  }

  /**
   * Each true from `closeDraw` starts a kick, so it must come only once per level. The countdown
   * moves only after drawing has ended, and stops when the ball is in or the level is decided.
   */
  override onUpdateFrameLoop(dt: number): void {
    if (this.isFootBallInNet || LevelOutcome.isDecided) return;
    if (this.closeDraw()) this.kick();
    if (this.isEndDraw) this.countDown.onUpdate(dt);
  }

  protected onWin(): void {
    this.isFootBallInNet = true;
    PlaySoundMgr.playSound('shengli2');
    this.playBallRole?.play('shengli', true);
    this.endSpine?.play('shengli');
    this.yanhuaSpine?.play('animation', true);
  }
  protected onLoss(endNode?: Node): void {
    this.playBallRole?.play(endNode ? 'shibai2' : 'shibai', true);
  }

  /**
   * Works without a kicker too, since the ball waits for the timer and not for the animation. Its
   * node goes active before the push.
   */
  private kick(): void {
    const kicker = this.playBallRole;
    if (kicker) kicker.play('daqiu').onEnd = () => kicker.play('daiji2', true);
    this.scheduleOnce(() => {
      this.footBallLogic.node.active = true;
      this.footBallLogic.startPlayFootBall();
      PlaySoundMgr.playSound('tiqiu');
    }, this.ballDelayTime);
  }
}
