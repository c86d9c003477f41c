import { stage } from '../../../../../engine';
import { ScreenLayout } from '../../../../../kits/screen/playArea';
import type { PCFindNodeLogic } from './PCFindNodeLogic';

/** From the upper edge of the screen. */
export const barDistance = 228;

/** Keeps the bar at the top of any screen, and with it the places to which the targets fly. */
export class FindsBar extends ScreenLayout {
  /** One for each child, in their order. */
  targets: readonly PCFindNodeLogic[] = [];

  fit(): void {
    const { node } = this;
    node.y = stage.height / 2 - barDistance;
    for (const [i, target] of this.targets.entries()) {
      target.endPos = { x: node.x + node.children[i].x, y: node.y };
      if (target.isFind) target.node.y = node.y;
    }
  }
}
