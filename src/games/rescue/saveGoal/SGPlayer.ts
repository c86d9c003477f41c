/*
 * Stands idle until the line is drawn, then kicks at a fixed interval until GameOver, when it
 * celebrates or mourns. A kick just plays its animation and sends PlayerShoot with the delay;
 * SGBallMgr makes the ball.
 */
import { App } from '../../../core/app/App';
import type { Event } from '../../../core/app/Event';
import { EventDef } from '../../../core/app/EventDef';
import { Component, Figure } from '../../../engine';
import SGEventDef from './SGEventDef';

/** Kicks one ball after the other, once the line is drawn. */
export class SGPlayer extends Component {
  /** From the start of a kick until the ball flies. */
  delay = 0.3;
  /**
   * Longer than delay, so a ball is off before the next kick begins.
   */
  shootInterval = 1;
  private figure!: Figure;
  /**
   * Kept in a field because unschedule needs the very function that was scheduled.
   */
  private readonly kick = () => this.shootBall();

  override onLoad(): void {
    this.figure = this.node.first(Figure)!;
    this.playAnimation('daiji', true);
    this.listenTo(App.inst, SGEventDef.DrawLineFinish, this.onDrawLineFinish);
    this.listenTo(App.inst, EventDef.GameOver, this.onGameOver);
  }

  onDrawLineFinish(): void {
    this.schedule(this.kick, this.shootInterval);
  }
  shootBall(): void {
    this.playAnimation('daqiu', false, () => this.playAnimation('daiji', true));
    App.inst.dispatchEventWith(SGEventDef.PlayerShoot, this.delay);
  }
  playAnimation(name: string, loop: boolean, then?: () => void): void {
    this.figure.play(name, loop).onEnd = then;
  }
  onGameOver({ data }: Event<boolean>): void {
    this.playAnimation(data ? 'shengli' : 'shibai', true);
    this.unschedule(this.kick);
  }
}
