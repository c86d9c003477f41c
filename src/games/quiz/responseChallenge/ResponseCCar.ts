/*
 * Drives a car by tween and turns its collisions into game events: touching a pipe loses the
 * level, and leaving the finish collider reports a crossing.
 */
import { App } from '../../../core/app/App';
import { EventDef } from '../../../core/app/EventDef';
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { type Collider, Component, type Point, stopTweens, tween } from '../../../engine';
import { ResponseCEventDef } from './ResponseCEventDef';
import { ResponseCPipe } from './ResponseCPipe';

export class ResponseCCar extends Component {
  /**
   * Distance over speed gives seconds: 1000 units at speed 500 take 2.
   */
  moveBy({ x, y }: Point, speed: number, onDone: () => void): void {
    console.log('查看速度', speed);
    tween(this.node)
      .to(Math.hypot(x - this.node.x, y - this.node.y) / speed, { x, y })
      .call(onDone)
      .start();
  }
  stop(): void {
    stopTweens(this.node);
  }

  onCollisionEnter({ node }: Collider): void {
    if (!node.get(ResponseCPipe)) return;
    this.node.child('yan')!.active = true;
    PlaySoundMgr.playSound('baozha');
    App.inst.dispatchEventWith(EventDef.GameOver, false);
  }
  /**
   * Crossing counts on the way out of the finish, so touching it is not enough.
   */
  onCollisionExit({ node }: Collider): void {
    if (node.name === '终点') App.inst.dispatchEventWith(ResponseCEventDef.CarCrossTerminal);
  }
}
