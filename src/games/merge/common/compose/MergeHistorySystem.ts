import { QuonSDKMgr } from '../../../../platform/QuonSDKMgr';
import { displayKeys, enableKey } from './display';
import type { MergeSystem } from './MergeSystem';
import { rearrange } from './rearrange';

/** Takes back the last move or deal, for a video. The rules keep the moment before it. */
export class MergeHistorySystem {
  constructor(private readonly system: MergeSystem) {}

  /** The key follows the rules: there is something to take back, or nothing. */
  refresh(): void {
    enableKey(displayKeys()[this.system.twin.keys.revert], this.system.model.canRevert);
  }

  resetRevertHistory(): void {
    const { model, levelCom, twin } = this.system;
    if (!model?.canRevert || !levelCom?.node.valid) return;
    const reward = () => {
      if (levelCom.node.valid) levelCom.whenFree(() => this.restore());
    };
    QuonSDKMgr.showVideo(reward, undefined, twin.reasons.revert);
  }

  private restore(): void {
    const { system } = this;
    const level = system.levelCom!;
    if (!system.model.canRevert) return;
    level.tryMoveDown();
    system.model.resetRevertHistory();
    this.refresh();
    rearrange(level, 0.25);
    level.hold('Revert', 0.25, () => {
      system.refreshAll();
      level.free();
    });
    system.recordHistory();
  }
}
