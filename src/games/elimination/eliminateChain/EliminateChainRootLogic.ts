/*
 * Gives three keys their tools: each passes useTool a name, a refusal that yields a message or
 * something falsy, and the action on the current level. Without a level all three refuse.
 */
import { ToolRoot } from '../../../kits/stages/ToolRoot';
import { EliminateChainGameLogic } from './EliminateChainGameLogic';

export class EliminateChainRootLogic extends ToolRoot<EliminateChainGameLogic> {
  protected readonly logicType = EliminateChainGameLogic;

  onClickRevoke(): void {
    this.useTool({
      name: '撤回',
      // Asks the stack alone, so a take that ended its chain can be undone by a revive but not by
      // this key.
      refuse: () => !this.levelLogic?.revokeStack.length && '无法撤回',
      apply: () => this.levelLogic?.revoke(),
    });
  }
  onClickUnlock(): void {
    this.useTool({
      name: '加一格',
      refuse: () => !this.levelLogic?.hasLockedPanel() && '没有格子可增加',
      apply: () => this.levelLogic?.unlockPanel(),
    });
  }
  onClickShuffle(): void {
    this.useTool({
      name: '打乱',
      refuse: () => {
        const logic = this.levelLogic;
        if (!logic?.chainsGroups.length) return '无法打乱';
        if (logic.canShuffleHelp()) return;
        // Only keys that would not refuse as well.
        const others = [logic.revokeStack.length && '撤回', logic.hasLockedPanel() && '加一格'].filter(Boolean);
        // With both other keys open the hint names both, joined by 或; with neither it stops after
        // the first clause.
        return `打乱也凑不成三个${others.length ? `，先${others.join('或')}吧` : ''}`;
      },
      apply: () => this.levelLogic?.shuffleAll(),
    });
  }
}
