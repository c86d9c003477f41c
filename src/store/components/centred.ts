import { Component, type Node, stage } from '../../engine';

/** Keeps its node in the middle of a parent that covers the screen and begins in its upper left corner. */
class Centred extends Component {
  override onEnable(): void {
    this.listenTo(stage, 'resize', this.place);
    this.place();
  }
  private place(): void {
    this.node.x = stage.width / 2;
    this.node.y = -stage.height / 2;
  }
}

export function centred(node: Node): Node {
  node.addComponent(Centred);
  return node;
}
