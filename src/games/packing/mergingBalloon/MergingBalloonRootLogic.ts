import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { ToolRoot } from '../../../kits/stages/ToolRoot';
import MergingBalloonGameLogic from './MergingBalloonGameLogic';

/** Leads through the two stages and sells a disk, a shuffle and a fill-in. */
export default class MergingBalloonRootLogic extends ToolRoot<MergingBalloonGameLogic> {
  protected readonly logicType = MergingBalloonGameLogic;

  get isGameOver(): boolean {
    return !this.levelLogic;
  }

  override onEnable(): void {
    super.onEnable();
    PlaySoundMgr.playMusic('bgm');
  }

  onClickAddDisk(): void {
    this.sell('openDisk', (logic) => logic.isAllDiskOpened() && '格子数已满');
  }
  onClickShuffleAll(): void {
    this.sell('shuffleAll', (logic) => !logic.canShuffleHelp() && '打乱也凑不成三个，用凑齐吧');
  }
  onClickFillIn(): void {
    this.sell('fillIn', (logic) =>
      logic.isFillIn ? '请先选中一个气球消除' : logic.isOpenedDiskAllEmpty() && '格子中没有可消除的气球',
    );
  }

  private sell(
    tool: 'openDisk' | 'shuffleAll' | 'fillIn',
    refuse?: (logic: MergingBalloonGameLogic) => string | false,
  ): void {
    if (this.isGameOver) return;
    const logic = this.levelLogic!;
    // One more disk disturbs no flight, and may come just in time.
    const isReady = () => (tool === 'openDisk' ? !logic.isStuck : logic.isAtRest);
    this.useTool({ name: tool, refuse: () => refuse?.(logic), isReady, apply: () => logic[tool]() });
  }
}
