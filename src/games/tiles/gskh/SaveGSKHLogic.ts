/*
 * Turns each tool button into an offer drawn up from the current level's logic: a reason, a
 * refusal and an action. The refusal gives false when the tool may be used, otherwise the text
 * with the reason why not.
 */
import { type Tool, ToolRoot } from '../../../kits/stages/ToolRoot';
import { GSKHGameLogic } from './GSKHGameLogic';

/** Leads through the two stages and sells shuffle, removal and undo. */
export class SaveGSKHLogic extends ToolRoot<GSKHGameLogic> {
  protected readonly logicType = GSKHGameLogic;

  onClickShuffle(): void {
    this.sell((logic) => ({
      reason: '杠上开花洗牌',
      refuse: () => !logic.canShuffleHelp() && '洗牌也凑不出杠，先打开临时柜吧',
      apply: () => logic.toolShuffle(),
    }));
  }
  onClickRemove(): void {
    this.sell((logic) => ({
      reason: '杠上开花消除',
      refuse: () => !logic.isToolRemove() && '没有可消除的牌了',
      apply: () => logic.toolRemove(),
    }));
  }
  onClickBack(): void {
    this.sell((logic) => ({
      reason: '杠上开花撤回',
      refuse: () => !logic.isToolBack() && '不可撤回',
      apply: () => logic.toolBack(),
    }));
  }

  private sell(toolOf: (logic: GSKHGameLogic) => Tool): void {
    const logic = this.levelLogic;
    // Without a level a click does nothing. isReady is a function, so the mask is read when
    // useTool asks and not at the click.
    if (logic) this.useTool({ ...toolOf(logic), isReady: () => !logic.isMasked });
  }
}
