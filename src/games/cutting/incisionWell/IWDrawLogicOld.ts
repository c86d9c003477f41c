import { rectHolds } from '../../../engine/geometry';
import { KitchenKnife } from '../common/kitchen/KitchenKnife';
import { IncisionWellGameLogic } from './IncisionWellGameLogic';

/** A cut counts while both its ends lie in the cutting area, which reaches beyond the board. */
export class IWDrawLogicOld extends KitchenKnife {
  protected override readonly hidesTipHand = false;

  override canCut(): boolean {
    const { cutRect } = IncisionWellGameLogic;
    return rectHolds(cutRect, this._startPoint) && rectHolds(cutRect, this.tempPos);
  }
  onReset(): void {
    this.incisionLine.setVisible(false);
  }
}
