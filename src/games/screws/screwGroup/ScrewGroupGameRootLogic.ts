/*
 * Hands the three tool buttons on to the running stage, each as an apply callback given to
 * useTool. Whether the post has been had is kept here and not in the stage, so it outlasts the new
 * stage that a reset brings in.
 */
import type { Event } from '../../../core/app/Event';
import type { Node } from '../../../engine';
import { ToolRoot } from '../../../kits/stages/ToolRoot';
import ScrewGroupGameLogic from './ScrewGroupGameLogic';

/** Leads through the two stages and sells reset, time and one more post. */
export default class ScrewGroupGameRootLogic extends ToolRoot<ScrewGroupGameLogic> {
  protected readonly logicType = ScrewGroupGameLogic;
  /** Once a level, whatever becomes of the post. */
  isAddCon = false;

  override updateLevelNode(event: Event<{ levelNode: Node }>): void {
    super.updateLevelNode(event);
    this.levelLogic!.canAddPost = !this.isAddCon;
  }

  onClickReset(): void {
    this.useTool({ reason: '螺母分组重置', clicks: false, apply: () => this.enterLevel(this.curSubLevel) });
  }
  onClickAddTime(): void {
    if (this.levelLogic) this.useTool({ reason: '螺母分组加时', apply: () => this.levelLogic?.addTime() });
  }
  onClickAddContainer(): void {
    if (!this.levelLogic) return;
    this.useTool({
      reason: '螺母分组加一格',
      // Gives false while the post can still be had, and the words of refusal afterwards.
      refuse: () => this.isAddCon && '不能再加了',
      apply: () => {
        this.isAddCon = true;
        this.levelLogic?.addContainer();
      },
    });
  }
}
