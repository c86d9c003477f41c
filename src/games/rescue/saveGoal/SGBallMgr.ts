/*
 * Answers each PlayerShoot event with a fresh copy of the prefab, laid at ballPos under its own
 * node and shot after the delay that the event carries.
 */
import { App } from '../../../core/app/App';
import type { Event } from '../../../core/app/Event';
import { assign, Component, instantiate, type Point, type Prefab } from '../../../engine';
import SGBall from './SGBall';
import SGEventDef from './SGEventDef';

/** Lays a new ball before the kicker's foot. */
export class SGBallMgr extends Component {
  prefab?: Prefab;
  ballPos: Point = { x: 0, y: 0 };
  ballVelocity: Point = { x: 0, y: 0 };

  override onLoad(): void {
    this.listenTo(App.inst, SGEventDef.PlayerShoot, this.onPlayerShoot);
  }

  onPlayerShoot({ data: delay }: Event<number>): void {
    if (!this.prefab) return;
    const made = assign(instantiate(this.prefab), this.ballPos);
    this.node.add(made);
    const ball = made.get(SGBall)!;
    // The timer sits on the ball itself; ballVelocity is read when it fires.
    ball.scheduleOnce(() => ball.shoot(this.ballVelocity), delay);
  }
}
