import { Component, ease, tween } from '../../../../engine';
import type { Spot } from '../../../../kits/replay/solution';

const times = { shut: 1.1, slide: 0.45, open: 1.1 };
/** When it stands half way through its first opening, and how long a round takes. */
export const gateTimes = {
  widest: times.shut + times.slide + times.open / 2,
  round: times.shut + times.open + 2 * times.slide,
};

/** Opens and shuts by itself. */
export class SlidingGate extends Component {
  by: Spot = [0, 0];

  override start(): void {
    const { x, y } = this.node;
    tween(this.node)
      .delay(times.shut)
      .to(times.slide, { x: x + this.by[0], y: y + this.by[1] }, ease.quadInOut)
      .delay(times.open)
      .to(times.slide, { x, y }, ease.quadInOut)
      .forever()
      .start();
  }
}
