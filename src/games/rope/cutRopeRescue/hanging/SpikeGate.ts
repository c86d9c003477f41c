import { Component, tween } from '../../../../engine';
import { gate } from '../things';

const move = 0.15;

/** Spikes that sink into the ground and come out again, in a steady beat. */
export class SpikeGate extends Component {
  override start(): void {
    const { y } = this.node;
    tween(this.node)
      .delay(gate.out - move)
      .to(move, { y: y - 70 })
      .delay(gate.in - move)
      .to(move, { y })
      .forever()
      .start();
  }
}
