import { App } from '../../../core/app/App';
import { type Point, tween } from '../../../engine';
import { BMFindNodeLogic } from '../common/lens/BMFindNodeLogic';
import { LensEvent } from '../common/lens/LensDef';

/** A finding: it flies out of the patient into its dish, and counts once it is there. */
export class DMFindNodeLogic extends BMFindNodeLogic {
  endPos: Point = { x: 0, y: 0 };
  endScaleNum = 1.3;

  override setFind(): void {
    if (this.isFind) return;
    this.isFind = true;
    this.isUnderWay = true;
    const { price, dialogIndex } = this;
    tween(this.node)
      .to(0.5, { ...this.endPos })
      .call(() => {
        this.isUnderWay = false;
        App.inst.dispatchEventWith(LensEvent.FindFlaw, { price, dialogIndex });
      })
      .to(0.3, { scale: this.endScaleNum })
      .start();
  }
}
