/*
 * Adds to the timed board level a way to gain time by video, and two endings with a companion. The
 * inherited logic claims the outcome before it calls timeOut, so giveUp can fail the game
 * directly.
 */
import { stopTweens, tween } from '../../../../engine';
import { pauseForVideo } from '../../../../flow/levels/pauseForVideo';
import { QuonSDKMgr } from '../../../../platform/QuonSDKMgr';
import { EliminateRescueGameLogic } from './EliminateRescueGameLogic';
import { figureOf, loop } from './ERLogicBase';

/** Sells 20 seconds for a video. */
abstract class ERAddTimeLogic extends EliminateRescueGameLogic {
  addTime(): void {
    const resume = pauseForVideo();
    // The level may be gone by the time the video ends, so the pause is lifted in either case but
    // time is added only to a living node.
    const reward = () => {
      resume();
      if (this.node.valid) this.countDown.addTime(20);
    };
    QuonSDKMgr.showVideo(reward, resume, '消除救援加时');
  }

  protected giveUp(motion: string): void {
    stopTweens(this.roleNode);
    loop(this.roleNode, motion);
    this.gameFail();
  }
}

/** The companion waits only so long. */
export class EliminateRescueGameLogic3 extends ERAddTimeLogic {
  protected override timeOut(): void {
    this.role2Node.scaleX = -1;
    loop(this.role2Node, 'yidong');
    tween(this.role2Node).to(1, { x: -600 }).start();
    this.giveUp('shiwang');
  }
}

/** The companion is a fire to be put out. */
export class EliminateRescueGameLogic4 extends ERAddTimeLogic {
  /**
   * The win is held back until the fire is out, 0.6 seconds after arrival; roleMoveEnd must still
   * be called, as it ends the game.
   */
  protected override arrived(): void {
    loop(this.roleNode, 'jiuhuo');
    tween(this.node)
      .delay(0.3)
      .call(() => figureOf(this.role2Node)?.play('pumie', false))
      .delay(0.2)
      .call(() => loop(this.role2Node, 'daiji2'))
      .delay(0.1)
      .call(() => {
        loop(this.roleNode, 'shengli');
        this.roleMoveEnd();
      })
      .start();
  }
  protected override timeOut(): void {
    figureOf(this.role2Node)?.play('shaohui', false);
    this.giveUp('shibai');
  }
}
