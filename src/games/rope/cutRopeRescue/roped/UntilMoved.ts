import { Component, type Node } from '../../../../engine';

/** The helper as he is seen in his cellar: gone once its lid moves. */
export class UntilMoved extends Component {
  lid!: Node;
  private shutAt = 0;

  override onLoad(): void {
    this.shutAt = this.lid.x;
  }
  override update(): void {
    if (this.lid.x !== this.shutAt) this.node.active = false;
  }
}
