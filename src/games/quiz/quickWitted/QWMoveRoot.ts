import { App } from '../../../core/app/App';
import { ease, tween } from '../../../engine';
import { QWEventDef } from './QWEventDef';
import type { QWLadder } from './QWLadder';
import { QWPiece } from './QWPiece';
import type { QWRope } from './QWRope';
import { QWUtil } from './QWUtil';

/** The camera: it shows the goal, comes down to the ground, and then follows the climber. */
export class QWMoveRoot extends QWPiece {
  moveTime = 0.5;
  /** The part of each climb that is not scrolled away. */
  moveY = 10;
  orignalDelayTime = 0.5;
  orignalY = 0;
  orignalTime = 1;
  ladder!: QWLadder;
  rope!: QWRope;

  onEnable(): void {
    this.hear<number>(QWEventDef.PlayerClimbFinish, (height) => this.follow(height));
  }
  start(): void {
    this.node.y = this.orignalY;
    tween(this.node)
      .delay(this.orignalDelayTime)
      .to(this.orignalTime, { y: 0 }, ease.quadInOut)
      .call(() => {
        App.inst.dispatchEventWith(QWEventDef.OrignalMoveFinish);
        this.ladder.activate();
        this.rope.activate();
      })
      .start();
  }

  private follow(height: number): void {
    tween(this.node)
      .by(this.moveTime, { y: this.moveY - height }, ease.quadInOut)
      .call(() => {
        App.inst.dispatchEventWith(QWEventDef.SyncLadderPos);
        QWUtil.setPhysicalMgrEnable(true);
      })
      .start();
  }
}
