import { App } from '../../../core/app/App';
import { Figure, type Point, tween } from '../../../engine';
import { EventDef } from '../../../flow/rules/EventDef';
import { QWEventDef } from './QWEventDef';
import { QWPiece } from './QWPiece';

export class QWPlayer extends QWPiece {
  climbTime = 1;
  private figure!: Figure;

  onEnable(): void {
    this.figure = this.node.first(Figure)!;
    this.hear<Point>(QWEventDef.PlayerClimb, (to) => this.climb(this.node.parent!.toLocal(to)));
    this.hear<boolean>(EventDef.GameOver, (win) => this.figure.play(win ? 'shengli' : 'shibai', win));
  }

  private climb(to: Point): void {
    const height = to.y - this.node.y;
    this.figure.play('yidong', true);
    tween(this.node)
      .to(this.climbTime, to)
      .call(() => {
        this.figure.play('daiji', true);
        App.inst.dispatchEventWith(QWEventDef.PlayerClimbFinish, height);
      })
      .start();
  }
}
