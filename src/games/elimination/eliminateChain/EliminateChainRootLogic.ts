import { ToolRoot } from '../../../kits/stages/ToolRoot';
import { EliminateChainGameLogic } from './EliminateChainGameLogic';

export class EliminateChainRootLogic extends ToolRoot<EliminateChainGameLogic> {
  protected readonly logicType = EliminateChainGameLogic;

  onClickRevoke(): void {
    this.useTool({
      refuse: () => !this.levelLogic?.revokeStack.length && '无法撤回',
      apply: () => this.levelLogic?.revoke(),
    });
  }
  onClickUnlock(): void {
    this.useTool({
      refuse: () => !this.levelLogic?.hasLockedPanel() && '没有格子可增加',
      apply: () => this.levelLogic?.unlockPanel(),
    });
  }
  onClickShuffle(): void {
    this.useTool({
      refuse: () => {
        if (!this.levelLogic?.chainsGroups.length) return '无法打乱';
        return !this.levelLogic.canShuffleHelp() && '打乱也凑不成三个，先撤回或加一格吧';
      },
      apply: () => this.levelLogic?.shuffleAll(),
    });
  }
}
