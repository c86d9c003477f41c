/*
 * Turns a gear steadily by setting its body's angular velocity on each update, until GameOver
 * comes with either result; after that it leaves the velocity alone.
 */
import { App } from '../../../core/app/App';
import { EventDef } from '../../../core/app/EventDef';
import { Component } from '../../../engine';
import { RigidBody } from '../../../engine/physics';

export class GRGearNode extends Component {
  /** Degrees a second, clockwise. */
  angleNum = 10;
  isGameover = false;

  override onLoad(): void {
    this.listenTo(App.inst, EventDef.GameOver, this.onGameOver);
  }
  override update(): void {
    if (!this.isGameover) this.node.get(RigidBody)!.angularVelocity = -this.angleNum;
  }

  private onGameOver(): void {
    this.isGameover = true;
  }
}
