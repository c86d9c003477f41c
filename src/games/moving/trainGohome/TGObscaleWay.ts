import { Component } from '../../../engine';
import type { TGTrain } from './TGTrain';
import { TGUtils } from './TGUtils';

/** Half a road's length: its ends are out of sight on any screen. */
export const roadReach = 560;

/** Traffic along its node's x axis. It stands until the trains start; for each lorry that leaves another comes. */
export class TGObscaleWay extends Component {
  /** Where the lorries stand at first. */
  starts: readonly number[] = [];
  speed = 220;
  private lorries: TGTrain[] = [];

  override onLoad(): void {
    this.lorries = this.starts.map((x, i) => this.lorry(x, i));
  }

  onUpdate(dt: number): void {
    for (const [i, lorry] of this.lorries.entries()) {
      lorry.onUpdate(dt);
      if (!lorry.node.valid) this.lorries[i] = this.lorry(-roadReach, i);
    }
  }

  private lorry(x: number, i: number): TGTrain {
    const way = [
      { x, y: 0 },
      { x: roadReach, y: 0 },
    ];
    return TGUtils.createTrain(`lorry ${i % 3}`, this.node, way, this.speed, false, false, true);
  }
}
