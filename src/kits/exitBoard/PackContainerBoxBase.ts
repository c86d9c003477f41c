/*
 * Keeps its locked state solely in whether the child "lock" is active; a box without that child
 * counts as open.
 */
import { Component, type Node } from '../../engine';

/** A box in which one piece waits. */
export class PackContainerBoxBase<Item> extends Component {
  item?: Item;

  get lock(): Node | undefined {
    return this.node.child('lock');
  }
  get isLock(): boolean {
    return this.lock?.active ?? false;
  }
  set isLock(locked: boolean) {
    if (this.lock) this.lock.active = locked;
  }
}
