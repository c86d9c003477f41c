import { App } from '../../../core/app/App';
import type { Event } from '../../../core/app/Event';
import { Component, ease, type Node, tween } from '../../../engine';
import { QWEventDef } from './QWEventDef';
import type { QWLadder } from './QWLadder';
import type { QWRope } from './QWRope';
import { QWUtil } from './QWUtil';

/** The camera: it shows the goal, comes down to the ground, and then follows the climber. */
export class QWMoveRoot extends Component {
  moveTime = 0.5;
  /** The part of each climb that is not scrolled away. */
  moveY = 10;
  orignalDelayTime = 0.5;
  orignalY = 0;
  orignalTime = 1;
  ladder!: QWLadder;
  rope!: QWRope;
  /** Shown once there is something to let go. */
  guide?: Node;

  override onEnable(): void {
    this.listenTo(App.inst, QWEventDef.PlayerClimbFinish, ({ data: height }: Event<number>) => this.follow(height));
  }
  override start(): void {
    this.node.y = this.orignalY;
    tween(this.node)
      .delay(this.orignalDelayTime)
      .to(this.orignalTime, { y: 0 }, ease.quadInOut)
      .call(() => {
        App.inst.dispatchEventWith(QWEventDef.OrignalMoveFinish);
        this.ladder.activate();
        this.rope.activate();
        if (this.guide) this.guide.active = true;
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
