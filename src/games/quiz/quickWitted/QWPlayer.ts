/*
 * Moves the climber to each ladder that has come to rest, then passes on the height climbed, which
 * lets the rope hang a new ladder, the gauge rise and the camera follow. It also plays the
 * figure's closing pose.
 */
import { App } from '../../../core/app/App';
import type { Event } from '../../../core/app/Event';
import { EventDef } from '../../../core/app/EventDef';
import { Component, Figure, type Point, tween } from '../../../engine';
import { QWEventDef } from './QWEventDef';

export class QWPlayer extends Component {
  climbTime = 1;
  private figure!: Figure;

  override onEnable(): void {
    this.figure = this.node.first(Figure)!;
    this.listenTo(App.inst, QWEventDef.PlayerClimb, ({ data: to }: Event<Point>) =>
      this.climb(this.node.parent!.toLocal(to)),
    );
    this.listenTo(App.inst, EventDef.GameOver, ({ data: win }: Event<boolean>) =>
      this.figure.play(win ? 'shengli' : 'shibai', win),
    );
  }

  private climb(to: Point): void {
    // Taken before the tween, since afterwards y equals to.y and the difference would be 0.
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
