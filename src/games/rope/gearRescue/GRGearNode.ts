import { App } from '../../../core/app/App';
import { Component } from '../../../engine';
import { RigidBody } from '../../../engine/physics';
import { EventDef } from '../../../flow/rules/EventDef';

export class GRGearNode extends Component {
  /** Degrees a second, clockwise. */
  angleNum = 10;
  isGameover = false;

  onLoad(): void {
    App.inst.on(EventDef.GameOver, this.onGameOver, this);
  }
  onDisable(): void {
    App.inst.off(EventDef.GameOver, this.onGameOver, this);
  }
  update(): void {
    if (!this.isGameover) this.node.get(RigidBody)!.angularVelocity = -this.angleNum;
  }

  private onGameOver(): void {
    this.isGameover = true;
  }
}
