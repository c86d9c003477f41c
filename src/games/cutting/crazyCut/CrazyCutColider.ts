import { App } from '../../../core/app/App';
import { Component, type Node } from '../../../engine';
import { CrazyCutEvent } from './CrazyCutEvent';

/** As far as an item moves while the blade comes down on it. */
const ahead = 16;

/** The blade's sensor: tells when an item of the belt comes to the height of its node, and when it has passed. */
export class CrazyCutColider extends Component {
  conveyor!: Node;
  private item?: Node;

  /** How far the item in reach has still to go until it has passed; 0 without one. */
  get lengthLeft(): number {
    return this.item ? this.offsetOf(this.item) + this.item.children[0].height / 2 : 0;
  }

  override update(): void {
    const item = this.conveyor.children.find((one) => {
      const [offset, half] = [this.offsetOf(one), one.children[0].height / 2];
      return offset <= half + ahead && offset >= -half;
    });
    if (item === this.item) return;
    this.item = item;
    App.inst.dispatchEventWith(item ? CrazyCutEvent.InThing : CrazyCutEvent.OutThing);
  }

  private offsetOf(item: Node): number {
    return this.conveyor.y + item.y - this.node.y;
  }
}
