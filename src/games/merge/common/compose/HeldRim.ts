import { assign, Component, type Node } from '../../../../engine';

const width = 6;

/** The white rim round the cards that are picked up. */
export class HeldRim extends Component {
  private run: readonly Node[] = [];

  override onLoad(): void {
    this.node.active = false;
  }

  /** The run from its deepest card on; an empty one lets go. */
  follow(run: readonly Node[]): void {
    this.run = run;
    this.node.active = run.length > 0;
    if (!run.length) return;
    this.node.zIndex = run[0].zIndex - 1;
    this.lateUpdate();
  }

  override lateUpdate(): void {
    const [first, last] = [this.run[0], this.run.at(-1)];
    if (!first || !last) return;
    assign(this.node, {
      x: (first.x + last.x) / 2,
      y: (first.y + last.y) / 2,
      width: Math.abs(first.x - last.x) + first.width + 2 * width,
      height: Math.abs(first.y - last.y) + first.height + 2 * width,
    });
  }
}
