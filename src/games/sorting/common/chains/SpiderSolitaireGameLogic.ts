import { App } from '../../../../core/app/App';
import type { Event } from '../../../../core/app/Event';
import { EventDef } from '../../../../core/app/EventDef';
import { PlaySoundMgr } from '../../../../core/services/PlaySoundMgr';
import type { Node } from '../../../../engine';
import { assign } from '../../../../engine';
import { BrainHoleSortGameLogic } from '../../../../kits/stackSort/BrainHoleSortGameLogic';
import { BrainHoleSortGameEvent, type ItemTouch } from './BrainHoleSortGameEvent';

export const holderOf = (column: Node): Node => column.child('ballNode')!;

/**
 * Items hang in columns under signs. Any item can be dragged, with all that hang below it, to the end of a column that
 * ends with its kind. Every item has to get under the sign of its kind.
 */
export class SpiderSolitaireGameLogic extends BrainHoleSortGameLogic {
  /** Its children are the columns, each named by its kind. */
  sortNode!: Node;
  /** The dragged chain, the touched item first. */
  moveNodeArr: Node[] = [];
  /** The holder that the chain came from. */
  lastParent?: Node;

  override onLoad(): void {
    super.onLoad();
    this.listenTo(App.inst, BrainHoleSortGameEvent.TouchNodeStart, this.onTouchNodeStart);
    this.listenTo(App.inst, BrainHoleSortGameEvent.TouchNodeEnd, this.onTouchNodeEnd);
    this.sortNode = this.node.child('sortNode')!;
  }

  onTouchNodeStart({ data: { touchNode, wordPos } }: Event<ItemTouch>): void {
    PlaySoundMgr.playSound('naqi');
    this.lastParent = touchNode.parent!;
    const items = this.lastParent.children;
    this.moveNodeArr = items.slice(items.indexOf(touchNode));
    this.moveNodeArr.slice(1).forEach((item, i) => {
      const above = this.moveNodeArr[i];
      item.moveTo(above, 'local');
      assign(item, { x: 0, y: -above.height });
    });
    const board = this.sortNode.parent!;
    touchNode.moveTo(board, 'local');
    assign(touchNode, board.toLocal(wordPos));
  }

  onTouchNodeEnd({ data: { touchNode, wordPos } }: Event<ItemTouch>): void {
    PlaySoundMgr.playSound('fangxia');
    const { x } = this.sortNode.toLocal(wordPos);
    const target = this.sortNode.children.find((column) => Math.abs(x - column.x) <= column.width / 2);
    const holder = target && this.takes(target, touchNode) ? holderOf(target) : this.lastParent!;
    for (const item of this.moveNodeArr) {
      item.moveTo(holder, 'local');
      item.x = 0;
    }
    this.moveNodeArr = [];
    this.checkWin();
  }

  /** Whether the item may be hung there: under its own kind, or its bare sign. */
  takes(column: Node, item: Node): boolean {
    const lowest = holderOf(column).children.at(-1);
    return this.getTypeByName(item) === (lowest ? this.getTypeByName(lowest) : column.name);
  }

  /** Nothing hangs there but the sign's kind. */
  isPure(column: Node): boolean {
    return holderOf(column).children.every((item) => this.getTypeByName(item) === column.name);
  }

  checkWin(): void {
    if (this.sortNode.children.every((column) => this.isPure(column)))
      App.inst.dispatchEventWith(EventDef.GameOver, { result: true });
  }

  getTypeByName({ name }: Node): string {
    return name.slice(name.indexOf('_') + 1);
  }
}
