import { PlaySoundMgr } from '../../../../core/services/PlaySoundMgr';
import { notYet } from '../../../../kits/input/notYet';
import { HexCell } from '../../common/circleCat/HexCell';
import { announce } from '../../common/turns/announce';
import { CatchSDEventDef } from './CatchSDEventDef';

/** A cell that a tap blocks at once. */
export class CatchSDBoxItemOld extends HexCell {
  /** False where a touch controller has the touches. */
  feelsTaps = true;

  override onLoad(): void {
    if (this.feelsTaps) this.hearTaps(this.onTouchEnd);
    this.restBetween(CatchSDEventDef.FillBoxCatMove, CatchSDEventDef.FillBoxCatMoveFinish);
  }

  onTouchEnd(): void {
    if (!this.canClick && this.isFree) notYet(this.node.worldPlace);
    if (!this.takesTap) return;
    PlaySoundMgr.playSound('click');
    this.isSelected = true;
    announce(CatchSDEventDef.FillBoxClickCatBox, this.index);
    this.addObscale();
  }
  /** A stroke has come onto it. It still takes the tap, if the finger leaves here. */
  onMovingTouch(): void {
    if (!this.takesTap || this.node.children.length) return;
    PlaySoundMgr.playSound('click');
    this.addObscale();
  }
  /** A stroke has left it behind. */
  FillBoxClickCatBox2(): void {
    this.isSelected = true;
    announce(CatchSDEventDef.FillBoxClickCatBox2, this.index);
  }
}
