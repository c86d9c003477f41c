/*
 * Starts and stops a set of pipes together and looks up their pace in each frame by the second on
 * the clock.
 */
import { App } from '../../../core/app/App';
import { EventDef } from '../../../core/app/EventDef';
import { Component } from '../../../engine';
import { ResponseChallengeGameLogic } from './ResponseChallengeGameLogic';
import { ResponseCPipe } from './ResponseCPipe';

/** Pipes that change their speed together, by the clock. */
export class ResponseCPipeGroup extends Component {
  /** "20,2": from the second 20 on twice their own speed. Whole numbers. */
  timeVelocityMsg: readonly string[] = [];
  readonly velocityMap = new Map<number, number>();
  pipes: ResponseCPipe[] = [];

  override onLoad(): void {
    for (const entry of this.timeVelocityMsg) {
      const [time, times] = entry.split(',').map((text) => Number.parseInt(text, 10));
      this.velocityMap.set(time, times);
    }
    this.pipes = this.node.all(ResponseCPipe);
    this.listenTo(App.inst, EventDef.GameOver, this.stopAll);
  }

  override update(): void {
    // The clock's second is whole, so it can match a key; a second without an entry keeps the last
    // pace.
    const times = this.velocityMap.get(ResponseChallengeGameLogic.inst.curTime);
    // The factor replaces the old one: 2 and later 3 makes three times the initial speed, not six.
    if (times !== undefined) for (const pipe of this.pipes) pipe.updateVelocity(times);
  }

  startPipes(): void {
    for (const pipe of this.pipes) pipe.startMove();
  }
  stopAll(): void {
    for (const pipe of this.pipes) pipe.stop();
  }
}
