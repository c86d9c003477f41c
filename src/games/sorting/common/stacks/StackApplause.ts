/*
 * Watches for kinds that have come together and applauds them. After each move it compares every
 * stack with all items on the board, and a kind that passes is remembered, so that moving its
 * stack later brings no second applause. The audience is always addressed, while the sound and the
 * ripple are left to stacks that are still visible.
 */
import { App } from '../../../../core/app/App';
import { PlaySoundMgr } from '../../../../core/services/PlaySoundMgr';
import { Component, type Node, Sprite } from '../../../../engine';
import { type FoodQueueGameLogic, StackMoveEnd } from '../../../../kits/stackSort/FoodQueueGameLogic';
import { applaud } from '../scenery/Audience';
import { ripple } from '../scenery/motions';

/** Celebrates each kind once, when all of it stands alone in one stack. */
export class StackApplause extends Component {
  logic!: FoodQueueGameLogic;
  /** The audience gets a piece. */
  isShared = true;
  private readonly done = new Set<string>();

  override onLoad(): void {
    this.listenTo(App.inst, StackMoveEnd, this.look);
  }

  private look(): void {
    const stacks = this.logic.foodLayout.children;
    const all = stacks.flatMap(({ children }) => children);
    for (const stack of stacks) {
      const kind = stack.children[0]?.name;
      const isOfKind = ({ name }: Node) => name === kind;
      // An empty stack has no kind and is passed over, as is a mixed one.
      if (!kind || this.done.has(kind) || !stack.children.every(isOfKind)) continue;
      // More items of the kind on the board than in this stack means that some lie elsewhere: with
      // 11 and 1, three against two, nothing happens yet.
      if (all.filter(isOfKind).length > stack.children.length) continue;
      this.done.add(kind);
      this.celebrate(stack);
    }
  }

  private celebrate({ children: items, active }: Node): void {
    const top = items.at(-1)!;
    applaud({ from: top.worldPlace, gift: this.isShared ? top.first(Sprite)?.picture : undefined });
    // A hidden stack has a display that celebrates by itself.
    if (!active) return;
    PlaySoundMgr.playSound('xiaowan');
    ripple(items);
  }
}
