/*
 * Turns the tool keys into useTool calls whose apply acts on the current stage.
 */
import { StacksRoot } from '../../../kits/timedStacks/StacksRoot';
import ChainVendingMachineGameLogic from './ChainVendingMachineGameLogic';

/** Leads through the two stages and sells undo, a fresh start and a column. */
export default class ChainVendingMachineRootLogic extends StacksRoot<ChainVendingMachineGameLogic> {
  protected readonly logicType = ChainVendingMachineGameLogic;

  onClickReset(): void {
    this.useTool({ name: '重置', apply: () => this.resetLevel() });
  }
  onClickAddCol(): void {
    this.useTool({
      name: '加列',
      // With two columns still locked this is false and nothing is refused; with none left, or no
      // stage, it is the message.
      refuse: () => !this.levelLogic?.lockColumns.length && '无法再添加了',
      apply: () => this.levelLogic?.unlockCol(),
    });
  }
  resetLevel(): void {
    this.levelLogic = undefined;
    this.enterLevel(this.curSubLevel);
  }
}
