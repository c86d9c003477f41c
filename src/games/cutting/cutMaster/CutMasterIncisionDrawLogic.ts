import { rectHolds } from '../../../engine/geometry';
import { KitchenKnife } from '../common/kitchen/KitchenKnife';
import { play } from './sounds';

/** A cut counts while both its ends lie in the chopping area. */
export class CutMasterIncisionDrawLogic extends KitchenKnife {
  override canCut(): boolean {
    const area = this.touchNode.box();
    return rectHolds(area, this._startPoint) && rectHolds(area, this.tempPos);
  }
  override beforeCut(): void {
    play('qiege');
  }
}
