import { assign, Component, ease, type Node, stopTweens, tween } from '../../engine';
import { type Direction, steps } from '../grids/cells';

/** How far a held block gives way to the finger. */
const give = 9;

/** What is seen of a block. It leans, stretches and gives way while the block itself keeps to its cells. */
export class BlockFace extends Component {
  /** The rim of the block that a finger holds. */
  rim!: Node;

  /** Stands still in the middle of its block. */
  settle(): void {
    const { node } = this;
    const { width, height } = node.parent!;
    stopTweens(node);
    assign(node, { x: width / 2, y: -height / 2, scale: 1, angle: 0, opacity: 255 });
    assign(this.rim, { width: width + 6, height: height + 6, active: false });
  }

  hold(): void {
    this.settle();
    this.rim.active = true;
    tween(this.node).to(0.08, { scale: 1.06 }, ease.quadOut).start();
  }
  /** Follows the finger a little, before it has gone far enough for a swipe. */
  lean(dx: number, dy: number): void {
    const { width, height } = this.node.parent!;
    const isLevel = Math.abs(dx) >= Math.abs(dy);
    const by = (way: number) => Math.max(-give, Math.min(give, 0.25 * way));
    this.node.x = width / 2 + (isLevel ? by(dx) : 0);
    this.node.y = -height / 2 + (isLevel ? 0 : by(dy));
  }
  letGo(): void {
    if (!this.rim.active) return;
    const { x, y } = this.home;
    this.rim.active = false;
    tween(this.node).to(0.12, { x, y, scale: 1 }, ease.backOut).start();
  }

  /** Sets off: drawn out along its way. */
  launch(direction: Direction): void {
    const { x, y } = this.home;
    const isLevel = steps[direction].x === 0;
    this.take();
    tween(this.node)
      .to(0.05, { x, y, scaleX: isLevel ? 1.08 : 0.93, scaleY: isLevel ? 0.93 : 1.08 }, ease.quadOut)
      .start();
  }
  /** Runs into what stops it, and springs back. */
  land(direction: Direction): void {
    this.squeeze(direction, 0.84, 1.08);
  }
  /** Something ran into it. */
  hit(direction: Direction): void {
    this.squeeze(direction, 0.95, 1.03);
  }
  private squeeze(direction: Direction, along: number, across: number): void {
    const { x, y } = this.home;
    const { width, height } = this.node.parent!;
    const step = steps[direction];
    const isLevel = step.x === 0;
    this.take();
    // The side that touches the other one stays there.
    const lost = (1 - along) / 2;
    tween(this.node)
      .to(
        0.05,
        {
          x: x + step.y * lost * width,
          y: y - step.x * lost * height,
          scaleX: isLevel ? along : across,
          scaleY: isLevel ? across : along,
        },
        ease.quadOut,
      )
      .to(0.2, { x, y, scaleX: 1, scaleY: 1 }, ease.backOut)
      .start();
  }
  /** Can't go there. */
  bump(direction: Direction): void {
    const { x, y } = this.home;
    const step = steps[direction];
    this.take();
    tween(this.node)
      .to(0.05, { x: x + 9 * step.y, y: y - 9 * step.x, scale: 1 }, ease.quadOut)
      .to(0.16, { x, y }, ease.backOut)
      .start();
  }
  /** Shows that it is alive. */
  wiggle(): void {
    if (this.rim.active) return;
    const { y } = this.home;
    tween(this.node)
      .to(0.12, { angle: 5, y: y + 5 }, ease.quadOut)
      .to(0.2, { angle: -4, y }, ease.smooth)
      .to(0.16, { angle: 0 }, ease.smooth)
      .start();
  }

  /** A new block. */
  pop(delay = 0): void {
    this.settle();
    // From half its size on: smaller ones would be painted for that size first.
    assign(this.node, { scale: 0.5, opacity: delay ? 0 : 255 });
    tween(this.node)
      .delay(delay)
      .set({ opacity: 255 })
      .to(0.14, { scale: 1.14 }, ease.quadOut)
      .to(0.12, { scale: 1 }, ease.smooth)
      .start();
  }

  /** From whatever moved it before. */
  private take(): void {
    stopTweens(this.node);
    this.rim.active = false;
    assign(this.node, { angle: 0, opacity: 255 });
  }
  private get home() {
    const { width, height } = this.node.parent!;
    return { x: width / 2, y: -height / 2 };
  }
}
