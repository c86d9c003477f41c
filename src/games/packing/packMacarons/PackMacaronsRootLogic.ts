import { StacksRoot } from '../../../kits/timedStacks/StacksRoot';
import PackMacaronsGameLogic from './PackMacaronsGameLogic';

/** Leads through the two stages and sells undo, time and a box. */
export default class PackMacaronsRootLogic extends StacksRoot<PackMacaronsGameLogic> {
  protected readonly logicType = PackMacaronsGameLogic;

  onClickAddTime(): void {
    this.useTool({ name: '加时', apply: () => this.levelLogic?.addTime() });
  }
  onClickUnlockBox(): void {
    this.useTool({
      name: '加盒',
      refuse: () => !this.levelLogic?.hasLockedBox() && '无法再解锁了',
      apply: () => this.levelLogic?.unlockBox(),
    });
  }
}
