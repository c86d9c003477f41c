import { Component, ease, tween } from '../../../engine';
import type { PainterSpNode } from './PainterSpNode';

/** A cell: its first child is the bare tile, its second the paint. */
export class PainterGridNodeLogic extends Component {
  isObstacle = false;
  spLogic?: PainterSpNode;
  isPinted = false;

  setPaint(): void {
    if (this.isPinted) return;
    this.isPinted = true;
    const [cover, paint] = this.node.children;
    cover.active = false;
    paint.active = true;
    tween(paint).set({ scale: 0.7 }).to(0.2, { scale: 1 }, ease.backOut).start();
  }
}
