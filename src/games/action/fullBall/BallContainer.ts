import { App } from '../../../core/app/App';
import { EventDef } from '../../../core/app/EventDef';
import { assign, Component, type Point, PolygonCollider, stopTweens, tween } from '../../../engine';
import { pointInPolygon } from '../../../engine/geometry';
import { RigidBody } from '../../../engine/physics';
import { ClickCtrl } from '../../../kits/input/ClickCtrl';

/** What is filled. It moves by its velocities, so that it takes its content along. */
export class BallContainer extends Component {
  aniUpVelocity = 200;
  aniUpTime = 0.5;
  aniDownTime = 0.5;
  aniShakeCount = 2;
  aniShakeTime = 0.5;
  aniShakeAngle = 20;
  startY = 0;

  override onLoad(): void {
    this.startY = this.node.y;
    this.node.get(ClickCtrl)!.clickEvents = [() => this.onClick()];
  }

  onClick(): void {
    this.node.get(ClickCtrl)!.enabled = false;
    this.playShakeAni();
    App.inst.dispatchEventWith(EventDef.BallGuideStep);
  }

  onReset(): void {
    stopTweens(this.node);
    assign(this.node.get(RigidBody)!, { velocity: { x: 0, y: 0 }, angularVelocity: 0 });
    this.node.y = this.startY;
    this.node.angle = 0;
  }

  playShakeAni(): void {
    console.log('播放摇动动画');
    const { node, aniUpVelocity: speed, aniShakeAngle: turn, aniShakeTime: time } = this;
    const body = node.get(RigidBody)!;
    const shake = tween(node);
    const leg = (seconds: number, y: number, angularVelocity: number) =>
      shake.call(() => assign(body, { velocity: { x: 0, y }, angularVelocity })).delay(seconds);
    leg(this.aniUpTime, speed, 0);
    for (let i = 0; i < this.aniShakeCount; i++) {
      leg(time / 4, 0, turn);
      leg(time / 2, 0, -turn);
      leg(time / 4, 0, turn).set({ angle: 0 });
    }
    leg(this.aniDownTime, -speed, 0);
    leg(0, 0, 0).set({ y: this.startY }).start();
  }

  /** The points lie in the container's space. */
  checkPolygonInSelfPolygon(points: readonly Point[]): boolean {
    const inside = this.node.get(PolygonCollider)!.points;
    return points.every((point) => pointInPolygon(point, inside));
  }
}
