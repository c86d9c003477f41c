import { PlaySoundMgr } from '../../core/services/PlaySoundMgr';
import type { Node } from '../../engine';
import { FoodQueueGameLogic } from './FoodQueueGameLogic';

/** A stack that is full of one kind turns into a display of its own. What that shows is up to the variant. */
export abstract class FinishedStackLogic extends FoodQueueGameLogic {
  /** A finished stack's holder goes as well, and with it its touches. */
  isHide = false;
  showNode!: Node;

  override onLoad(): void {
    super.onLoad();
    this.showNode = this.node.child('showNode')!;
    for (const display of this.showNode.children) display.active = false;
  }

  override checkWin(): void {
    this.checkShow();
    super.checkWin();
  }

  checkShow(): void {
    this.foodLayout.children.forEach((stack, i) => {
      const names = stack.children.map(({ name }) => name);
      if (names.length !== this.maxFoodName || this.noRepeat(names).length !== 1) return;
      if (!this.showNode.children[i].active) this.showFinishNode(i, Number(names[0]));
    });
  }
  noRepeat(names: readonly string[]): string[] {
    return [...new Set(names)];
  }

  showFinishNode(index: number, kind: number): void {
    const display = this.showNode.children[index];
    display.active = true;
    if (this.isHide) this.foodContainer.children[index].active = false;
    // Its items stay, so that they still count for the win.
    this.foodLayout.children[index].active = false;
    PlaySoundMgr.playSound('xiaowan');
    this.fill(display, kind);
  }
  protected abstract fill(display: Node, kind: number): void;
}
