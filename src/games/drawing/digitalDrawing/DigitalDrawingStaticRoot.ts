/*
 * Keeps the enemies as children of one node, whose order is the order of attack. The children are
 * sorted once at the start; later each update removes those who have finished falling and writes
 * the number left to the label, which must be set from outside beforehand.
 */
import { Component, type Label } from '../../../engine';
import { DigitalDrawingStaticTarget } from './DigitalDrawingStaticTarget';

/** The enemies, in the order in which they are attacked. */
export class DigitalDrawingStaticRoot extends Component {
  countLabel!: Label;

  /** With those that are falling. */
  get liveCount(): number {
    return this.node.children.length;
  }
  private get enemies(): DigitalDrawingStaticTarget[] {
    return this.node.children.map((child) => child.get(DigitalDrawingStaticTarget)!);
  }

  override start(): void {
    // Sorting changes only the copied array; adding the nodes again in that order is what
    // rearranges the children, so the lowest sortIndex comes first.
    for (const { node } of this.enemies.sort((a, b) => a.sortIndex - b.sortIndex)) this.node.add(node);
  }
  getFirstIdTarget(): DigitalDrawingStaticTarget | undefined {
    return this.getAllLiveTarget()[0];
  }
  getAllLiveTarget(): DigitalDrawingStaticTarget[] {
    return this.enemies.filter((enemy) => enemy.isLive);
  }
  onUpdate(): void {
    for (const enemy of this.enemies) if (enemy.canRemove) enemy.node.destroy();
    this.countLabel.text = String(this.liveCount);
  }
}
