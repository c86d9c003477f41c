import { App } from '../../../core/app/App';
import { EventDef } from '../../../core/app/EventDef';
import { isSameCell } from '../../../kits/grids/cells';
import { hush, sayStuck } from '../../../kits/screen/refusal';
import { MathProblemGameLogic } from '../../../kits/slideMerge/MathProblemGameLogic';
import type { BlockRecord } from '../../../kits/slideMerge/MPMoveItemLogic';
import { UndoStack } from '../../../kits/stages/UndoStack';

/** One stage: a sliding board whose swipes can be taken back. */
export default class BlocksUpgradeGameLogic extends MathProblemGameLogic {
  /** The board before each swipe. */
  readonly recordInfo = new UndoStack<readonly BlockRecord[]>();

  /** The slide changes no block until it ends, so the board is still what it was. */
  protected override onSwipe(move: () => void): void {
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

  /** Takes the last swipe back. What it changes pops up. */
  startBack(): void {
    this.recordInfo.pop()?.forEach((record, i) => {
      const block = this.moveItemLogic[i];
      const { currPos, node } = block;
      if (
        node.active === record.isShow &&
        block.currLevelNum === record.itemLevel &&
        isSameCell(currPos, record.itemPos)
      )
        return;
      block.resetlevel(record, this.getLevelInfo(record.itemLevel));
      node.active = record.isShow;
      this.putInPlace(block);
      block.face.pop();
    });
    this.show.count();
    this.tellIfHopeless();
  }

  protected override sayHopeless(why: string): void {
    // It may lie where the board explains something.
    hush(this.show.node);
    sayStuck(this.node, `${why}，撤回几步吧`);
  }

  /** The root leads on. */
  override onGameOver(win: boolean): void {
    if (win) App.inst.dispatchEventWith(EventDef.SubGameOver);
  }
}
