/*
 * Holds one ball's camp, the gate it came from and two marks that collision code sets and
 * FFBallMgr acts on at its next update. Velocity goes straight to the RigidBody, so it can be used
 * only while the ball has one.
 */
import { Component, type Node, type Picture, type Point, Sprite } from '../../../engine';
import { BodyCircle, RigidBody } from '../../../engine/physics';
import { FFBallType } from './FFDef';
import { ballRadius } from './things';

export class FFBall extends Component {
  battleTypeSprite: readonly Picture[] = [];
  /** The gate that made it, until it has left that gate. */
  isOperateTarget?: Node;
  needDestroy = false;
  needAttach = false;
  readonly radius = ballRadius;
  private _battleType = FFBallType.Self;

  get battleType(): FFBallType {
    return this._battleType;
  }
  set battleType(camp: FFBallType) {
    this._battleType = camp;
    this.node.get(Sprite)!.picture = this.battleTypeSprite[camp];
  }
  get velocity(): Point {
    return this.node.get(RigidBody)!.velocity;
  }
  set velocity(value: Point) {
    this.node.get(RigidBody)!.velocity = value;
  }
  get worldPos(): Point {
    return this.node.worldPlace;
  }

  /**
   * Copes with parts already gone: the plank calls this when the ball sticks, and FFBallMgr again
   * when it drops the ball from its list.
   */
  removePhysics(): void {
    for (const part of [this.node.get(BodyCircle), this.node.get(RigidBody)]) if (part) this.node.removeComponent(part);
  }
  /**
   * A needDestroy left standing would take the reused ball away at its next update.
   */
  unuse(): void {
    this.isOperateTarget = undefined;
    this.needDestroy = this.needAttach = false;
  }
}
