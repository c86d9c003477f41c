import { Component } from '../../../../../engine';
import { PLCWaterMoveState } from './PLCDef2';
import { PLCPort2 } from './PLCPort2';

/** The water in a device's pipe: it shows once it has reached a port beside this node. */
export class WetPipe extends Component {
  private ports: PLCPort2[] = [];

  override onLoad(): void {
    this.ports = this.node.parent!.all(PLCPort2);
  }
  override update(): void {
    if (this.ports.every(({ waterState }) => waterState === PLCWaterMoveState.None)) return;
    this.node.opacity = 255;
    this.enabled = false;
  }
}
