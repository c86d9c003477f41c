import type { Stroke } from '../../../art/things/lines';
import { assign, Component, ease, Graphics, Label, type Node, node, stopTweens, tween } from '../../../engine';

/** The line through the cells of the path, and the frame round its last one. */
export class BHSTrail extends Component {
  strokes: readonly Stroke[] = [];
  /** Lies on the cell from which the path goes on. */
  frame?: Node;
  /** Carries the last number where an animal covers it. */
  badge?: Node;
  private pens: Graphics[] = [];
  private covered?: Node;

  override onLoad(): void {
    this.pens = this.strokes.map(({ width, colour, alpha = 1, below = 0 }) => {
      const layer = node('stroke', { y: -below });
      this.node.add(layer);
      return layer.addComponent(Graphics, { lineWidth: width, strokeColor: colour, strokeAlpha: alpha });
    });
  }

  /** Draws the eye to where the path goes on. */
  call(): void {
    const { frame } = this;
    if (!frame) return;
    stopTweens(frame);
    frame.scale = 1;
    tween(frame).to(0.09, { scale: 1.2 }, ease.quadOut).to(0.2, { scale: 1 }, ease.backOut).start();
  }

  /** The path goes on nowhere. */
  finish(): void {
    if (this.frame) this.frame.opacity = 0;
  }

  /** The cells lie in this node's space. */
  show(points: readonly Node[]): void {
    const last = points.at(-1);
    if (last) this.lift(last, points.length);
    if (this.frame) {
      this.frame.active = Boolean(last);
      if (last) assign(this.frame, { x: last.x, y: last.y });
    }
    for (const pen of this.pens) {
      pen.clear();
      if (points.length < 2) continue;
      pen.moveTo(points[0].x, points[0].y);
      for (const { x, y } of points.slice(1)) pen.lineTo(x, y);
      pen.stroke();
    }
  }

  private lift(last: Node, step: number): void {
    const { badge } = this;
    if (!badge) return;
    if (this.covered) this.covered.opacity = 255;
    this.covered = last.child('numLabel')!;
    this.covered.opacity = 0;
    assign(badge, { x: last.x + 0.36 * last.width, y: last.y + 0.36 * last.height });
    badge.first(Label)!.text = String(step);
  }
}
