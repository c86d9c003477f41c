/*
 * Turns the four tool buttons into calls on the running stage. Each handler passes sell the name
 * of a stage method and a test that returns a refusal text or false; sell adds when the stage is
 * ready and what to run.
 */
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { ToolRoot } from '../../../kits/stages/ToolRoot';
import TrunkCollectionGameLogic from './TrunkCollectionGameLogic';

type Logic = TrunkCollectionGameLogic;

/** Leads through the two stages and sells undo, shuffle, a packed group and a box. */
export default class TrunkCollectionRootLogic extends ToolRoot<Logic> {
  protected readonly logicType = TrunkCollectionGameLogic;

  override onEnable(): void {
    super.onEnable();
    PlaySoundMgr.playMusic('bgm');
  }

  onClickRevoke(): void {
    this.sell('revoke', (logic) => (logic.isMoving || !logic.revokeStack.length) && '无法撤回');
  }
  onClickShuffle(): void {
    this.sell('shuffleMap', (logic) => {
      if (logic.isMapEmpty() || logic.isMoveIn) return '无法交换位置';
      return !logic.canShuffleHelp() && '打乱也凑不成三个，用装箱吧';
    });
  }
  onClickPacking(): void {
    // A free box is required because fetched trunks are placed there before they leave.
    this.sell(
      'pack',
      (logic) => (logic.isMapEmpty() || logic.isBoxesFull() || logic.isMoveIn || logic.isMoving) && '无法装箱',
    );
  }
  onClickUnlockBox(): void {
    this.sell('unlockBox', (logic) => !logic.hasLockBox() && '没有格子可以解锁');
  }

  private sell(tool: 'revoke' | 'shuffleMap' | 'pack' | 'unlockBox', refuse: (logic: Logic) => string | false): void {
    const logic = this.levelLogic;
    if (!logic) return;
    this.useTool({
      name: tool,
      refuse: () => refuse(logic),
      // Unlocking moves no trunk, so it need not wait. The grid is checked along with isMoveIn,
      // which stays set after the last load.
      isReady: () =>
        tool === 'unlockBox' || !(logic.isMoving || logic.isSort || (logic.isMoveIn && !logic.isMapEmpty())),
      apply: () => logic[tool](),
    });
  }
}
