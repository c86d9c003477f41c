/*
 * Adds up the path of a touch, rocks the node meanwhile, and runs the handles once totalDis is
 * reached. Nodes are swapped only if a handle calls showAndHideNodes.
 */
import type { Node, TouchEvent } from '../../../engine';
import { TouchBase } from '../../../kits/input/TouchBase';

/** Succeeds when one touch has rubbed far enough. */
export class PSRubNodeLogic extends TouchBase {
  totalDis = 600;
  showNodes: Node[] = [];
  hideNodes: Node[] = [];
  handles: (() => void)[] = [];
  private rubbed = 0;

  override onTouchStart(event: TouchEvent): void {
    super.onTouchStart(event);
    this.rubbed = 0;
  }
  override onTouchMove(event: TouchEvent): void {
    this.rubbed += Math.hypot(event.delta.x, event.delta.y);
    // The tilt follows the path, not time: up to 12 either way, with a full swing about every 157
    // units.
    this.node.angle = 12 * Math.sin(this.rubbed / 25);
    if (this.rubbed < this.totalDis) return;
    // The touch ends before the handles run, as one of them may remove this very node.
    this.onTouchEnd(event);
    for (const handle of this.handles) handle();
  }
  override onTouchEnd(event: TouchEvent): void {
    super.onTouchEnd(event);
    this.node.angle = 0;
  }

  showAndHideNodes(): void {
    for (const shown of this.showNodes) shown.active = true;
    for (const hidden of this.hideNodes) {
      hidden.active = false;
      hidden.remove();
    }
  }
}
