import { Component, type Node, tween } from '../../../../engine';

/** One unit that a hand takes or brings. */
export class HGGameObject extends Component {
  /** From now on it rides along with the hand, beside what that holds already. */
  setHand(holder: Node): void {
    const held = holder.children.length;
    this.node.moveTo(holder, 'pose');
    tween(this.node)
      .to(0.14, { x: (held % 2 ? 34 : -34) * Math.ceil(held / 2), y: -24 })
      .start();
  }
}

/** Holds the units; the last child is the next to be played. */
export class HGGameObjectRoot extends Component {
  static inst?: HGGameObjectRoot;
  private waiting: HGGameObject[] = [];

  override onLoad(): void {
    HGGameObjectRoot.inst = this;
    this.waiting = this.node.all(HGGameObject).reverse();
  }
  override onDisable(): void {
    if (HGGameObjectRoot.inst === this) HGGameObjectRoot.inst = undefined;
  }

  getItem(count: number): HGGameObject[] {
    return this.waiting.splice(0, count);
  }
}
