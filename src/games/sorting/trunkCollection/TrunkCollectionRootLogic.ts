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
    this.sell('revoke', '无法撤回', (logic) => logic.isMoving || !logic.revokeStack.length);
  }
  onClickShuffle(): void {
    const isVain = this.levelLogic && !this.levelLogic.isMapEmpty() && !this.levelLogic.canShuffleHelp();
    this.sell(
      'shuffleMap',
      isVain ? '打乱也凑不成三个，用装箱吧' : '无法交换位置',
      (logic) => logic.isMapEmpty() || logic.isMoveIn || !logic.canShuffleHelp(),
    );
  }
  onClickPacking(): void {
    this.sell(
      'pack',
      '无法装箱',
      (logic) => logic.isMapEmpty() || logic.isBoxesFull() || logic.isMoveIn || logic.isMoving,
    );
  }
  onClickUnlockBox(): void {
    this.sell('unlockBox', '没有格子可以解锁', (logic) => !logic.hasLockBox());
  }

  private sell(
    tool: 'revoke' | 'shuffleMap' | 'pack' | 'unlockBox',
    refusal: string,
    isRefused: (logic: Logic) => boolean,
  ): void {
    const logic = this.levelLogic;
    if (!logic) return;
    this.useTool({
      refuse: () => isRefused(logic) && refusal,
      isReady: () =>
        tool === 'unlockBox' || !(logic.isMoving || logic.isSort || (logic.isMoveIn && !logic.isMapEmpty())),
      apply: () => logic[tool](),
    });
  }
}
