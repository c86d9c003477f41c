import { App } from '../../../core/app/App';
import { type Node, tween } from '../../../engine';
import { HiddenTarget } from '../common/lens/HiddenTarget';
import { LensEvent } from '../common/lens/LensDef';

export interface FoundClue {
  dialogIndex: number;
  moveNode: Node;
  name: string;
}

/** A clue; its child "moveNode" goes to the evidence. */
export class MSFindNodeLogic extends HiddenTarget {
  dialogIndex = -1;
  nameStr = '';
  /** It is not tiny but unseen until its double tap. */
  isClickToShow = false;
  bigScaleNum = 2;

  override onLoad(): void {
    if (this.isNeedClick && this.isClickToShow) this.picture.active = false;
    else super.onLoad();
  }

  setFind(): void {
    if (this.isFind) return;
    this.markFound();
    const moveNode = this.node.child('moveNode')!;
    const clue: FoundClue = { dialogIndex: this.dialogIndex, moveNode, name: this.nameStr };
    App.inst.dispatchEventWith(LensEvent.FindFlaw, clue);
    tween(moveNode).to(0.3, { scale: this.bigScaleNum }).start();
  }
}
