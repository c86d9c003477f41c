/*
 * Connects the tool buttons to the running stage: each click handler hands useTool a name, the
 * action to apply and, where needed, a reason to refuse.
 */
import { StacksRoot } from '../../../kits/timedStacks/StacksRoot';
import BWBunchWoolGameLogic from './BWBunchWoolGameLogic';

/** Leads through the two stages and sells undo, time and another item. */
export default class BWBunchWoolRootLogic extends StacksRoot<BWBunchWoolGameLogic> {
  protected readonly logicType = BWBunchWoolGameLogic;

  override onClickRevoke(): void {
    this.useTool({
      name: '撤回',
      clicks: false,
      // Also refuses while there is no levelLogic, since a missing length counts like zero here.
      refuse: () => !this.levelLogic?.stepQueue.length && '无法撤回',
      apply: () => this.levelLogic?.revoke(),
    });
  }
  onClickAddTime(): void {
    this.useTool({ name: '加时', clicks: false, apply: () => this.levelLogic?.addTime() });
  }
  onClickAddContainer(): void {
    this.useTool({
      name: '加位',
      clicks: false,
      refuse: () => !this.levelLogic?.noActiveItemComs.length && '已无法添加',
      apply: () => this.levelLogic?.addContainer(),
    });
  }
}
