import type { Node, TouchEvent } from '../../../engine';
import { ClickCtrl } from '../../../kits/input/ClickCtrl';
import { bounce } from '../common/scenes/pieces';
import { report } from '../common/scenes/ReportedLogic';
import { overlap } from './shapeOf';

export class AG4Sheep extends ClickCtrl {
  sheepSkin!: Node;
  /** What the wool covers while it is on. */
  sheepBox!: Node;
  girth = 0;
  /** The player has settled on it without a look under its wool. */
  isGuessed = false;

  checkIsIntersect(): boolean {
    return overlap(this.sheepSkin, this.sheepBox);
  }
  judge(win: boolean | 0): void {
    this.isGuessed = this.checkIsIntersect();
    report(win);
  }
  override onTouchEnd(event: TouchEvent): void {
    bounce(this.node, 1, 0.8);
    super.onTouchEnd(event);
  }
}
