import { Component, type Label, tween } from '../../../engine';

/** What a find has knocked off: it rises from the price and fades. */
export class BMSubNum extends Component {
  labelNode!: Label;

  setLabelNode(text: string, duration: number): void {
    const { node } = this.labelNode;
    this.labelNode.text = text;
    tween(node)
      .delay(0.2)
      .to(duration, { opacity: 0, y: node.y + 50 })
      .call(() => this.node.destroy())
      .start();
  }
}
