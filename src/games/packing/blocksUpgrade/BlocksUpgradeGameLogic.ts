import { App } from '../../../core/App';
import { EventDef } from '../../../flow/EventDef';
import { MathProblemGameLogic } from '../../../kits/slideMerge/MathProblemGameLogic';
import type { BlockRecord } from '../../../kits/slideMerge/MPMoveItemLogic';
import { UndoStack } from '../../../kits/stages/UndoStack';

/** One stage: a sliding board whose swipes can be taken back. */
export default class BlocksUpgradeGameLogic extends MathProblemGameLogic {
  /** The board before each swipe. */
  readonly recordInfo = new UndoStack<readonly BlockRecord[]>();

  /** The slide changes no block until it ends, so the board is still what it was. */
  protected onSwipe(move: () => void): void {
    super.onSwipe(move);
    this.updateRecordInfo();
  }

  updateRecordInfo(): void {
    this.recordInfo.push(
      this.moveItemLogic.map(({ node, currLevelNum, currPos, itemMatix }) => ({
        itemPos: currPos,
        itemLevel: currLevelNum,
        levelMatix: itemMatix,
        isShow: node.active,
      })),
    );
  }

  /** Takes the last swipe back. */
  startBack(): void {
    this.recordInfo.pop()?.forEach((record, i) => {
      const block = this.moveItemLogic[i];
      block.resetlevel(record, this.getLevelInfo(record.itemLevel));
      block.node.active = record.isShow;
      this.putInPlace(block);
    });
    this.show.count();
  }

  /** The root leads on. */
  onGameOver(win: boolean): void {
    if (win) App.inst.dispatchEventWith(EventDef.SubGameOver);
  }
}
