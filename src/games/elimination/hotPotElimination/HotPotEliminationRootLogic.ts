/*
 * Passes the tool keys of the stage on to the level logic through useTool. A refuse callback
 * yields false or the text that says why not. The callbacks read the logic when they are called,
 * so they judge the state of that moment. Without level logic a key does nothing.
 */
import { ToolRoot } from '../../../kits/stages/ToolRoot';
import { HotPotEliminationGameLogic } from './HotPotEliminationGameLogic';
import { eliminateNum } from './model';

export class HotPotEliminationRootLogic extends ToolRoot<HotPotEliminationGameLogic> {
  protected readonly logicType = HotPotEliminationGameLogic;

  onClickUnlockBlock(): void {
    const logic = this.levelLogic;
    if (logic)
      this.useTool({
        name: '加一格',
        clicks: false,
        refuse: () => !logic.hasLockPanel() && '没有格子可解锁',
        apply: () => logic.unlockPanel(),
      });
  }
  onClickShuffle(): void {
    const logic = this.levelLogic;
    if (!logic?.getCurHotPot()) return;
    this.useTool({
      name: '打乱',
      clicks: false,
      // A moving pot is no reason to refuse; isReady covers that case by asking for isAtRest.
      refuse: () => !logic.isMovingHotPot && !logic.canShuffleHelp() && '锅里要的还没上桌，用“涮一锅”吧',
      isReady: () => logic.isAtRest,
      apply: () => logic.reshuffle(),
    });
  }
  onClickPack(): void {
    const logic = this.levelLogic;
    if (!logic?.getCurHotPot()) return;
    this.useTool({
      name: '涮一锅',
      clicks: false,
      refuse: () => (logic.getCurHotPot().count >= eliminateNum || logic.movingFoodNum > 0) && '当前无法使用该功能',
      // A pot that is rolling in has yet to take its parked foods.
      isReady: () => logic.isAtRest,
      apply: () => logic.packHotPot(),
    });
  }
}
