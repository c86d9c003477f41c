import { App } from '../../../core/app/App';
import { EventDef } from '../../../core/app/EventDef';
import { Component } from '../../../engine';
import { RigidBody } from '../../../engine/physics';
import { GREvent } from './GRDef';

/** Waits until a gear catches something. Its second child is the mark of a stone that nothing holds. */
export class GRStoneNode extends Component {
  /** The height at which it wins. */
  stoneY = 50;
  isConnect = false;
  isGameOver = false;

  override onLoad(): void {
    this.listenTo(App.inst, GREvent.ConnectGear, this.release);
    this.listenTo(App.inst, GREvent.CannelConnectStone, () => this.updateIsConnect(false));
  }
  override update(): void {
    if (this.isGameOver || this.node.y < this.stoneY) return;
    this.isGameOver = true;
    App.inst.dispatchEventWith(EventDef.GameOver, { result: true });
  }

  updateIsConnect(isHeld: boolean): void {
    this.isConnect = isHeld;
    this.node.children[1].active = !isHeld;
  }
  getIsConnect(): boolean {
    return this.isConnect;
  }

  private release(): void {
    this.node.get(RigidBody)!.type = 'dynamic';
    for (const prop of this.node.children.slice(2)) prop.active = false;
  }
}
