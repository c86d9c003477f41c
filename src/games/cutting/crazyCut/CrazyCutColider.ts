import { App } from '../../../core/app/App';
import { Component, type Node } from '../../../engine';
import { CrazyCutEvent } from './CrazyCutEvent';
import { softPartAt, type Thing } from './things';

/** The blade's sensor: tells when something that can be cut comes to the height of its node, and when it has passed. */
export class CrazyCutColider extends Component {
  conveyor!: Node;
  private item?: Node;
  /** Where the part in reach ends, above the item's middle. */
  private end = 0;

  /** How far the part in reach has still to go until it has passed; 0 without one. */
  get lengthLeft(): number {
    return this.item ? this.end - this.heightIn(this.item) : 0;
  }

  override update(): void {
    const item = this.conveyor.children.find((one) => this.partOf(one));
    const end = item ? this.partOf(item)![1] : 0;
    if (item === this.item && end === this.end) return;
    [this.item, this.end] = [item, end];
    App.inst.dispatchEventWith(item ? CrazyCutEvent.InThing : CrazyCutEvent.OutThing);
  }

  private partOf(item: Node) {
    return softPartAt(item.name as Thing, this.heightIn(item));
  }
  private heightIn(item: Node): number {
    return this.node.y - this.conveyor.y - item.y;
  }
}
