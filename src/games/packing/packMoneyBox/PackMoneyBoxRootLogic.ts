import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { ToolRoot } from '../../../kits/stages/ToolRoot';
import PackMoneyBoxGameLogic from './PackMoneyBoxGameLogic';

/** Leads through the two stages and sells a box, a swap and a full pig. */
export default class PackMoneyBoxRootLogic extends ToolRoot<PackMoneyBoxGameLogic> {
  protected readonly logicType = PackMoneyBoxGameLogic;

  override onEnable(): void {
    super.onEnable();
    PlaySoundMgr.playMusic('bgm');
  }

  onClickUnlockBox(): void {
    const logic = this.levelLogic;
    if (logic)
      this.useTool({
        name: '解锁',
        refuse: () => !logic.hasLockBox() && '没有格子可以解锁',
        apply: () => logic.unlockBox(),
      });
  }
  onClickChangePos(): void {
    const logic = this.levelLogic;
    if (!logic) return;
    this.useTool({
      name: '交换',
      refuse: () => (logic.isChangePos ? '请先选中硬币交换' : logic.getMapItemCount() < 2 && '已经无法交换'),
      apply: () => logic.startChangePos(),
    });
  }
  onClickPack(): void {
    const logic = this.levelLogic;
    if (!logic) return;
    this.useTool({
      name: '装箱',
      refuse: () => (logic.remainItemCount <= 0 || logic.isMovingContainer) && '当前无法装箱',
      // A lost stage waits for its revive: the last pig, filled under the loss, would leave without a win.
      isReady: () => !logic.isGameOver && !logic.movingNum && !logic.isMovingContainer,
      apply: () => logic.pack(),
    });
  }
}
