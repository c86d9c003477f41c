/*
 * Hands a baffle's settings on as it loads: the stick gets its slope, the board its own tilt, and
 * the touch part the slope and length it may slide along.
 */
import { Component } from '../../../engine';
import { FSBaffleTouch } from './FSBaffleTouch';

/** A springy board on a stick. */
export class FSBaffle extends Component {
  lineAngle = 0;
  baffleAngle = 0;
  limitLength = 200;

  override onLoad(): void {
    this.node.child('line')!.angle = this.lineAngle;
    this.node.find('touch/baffle')!.angle = this.baffleAngle;
    this.initTouch();
  }

  initTouch(): void {
    this.node.first(FSBaffleTouch)!.init(this.lineAngle, this.limitLength);
  }
}
