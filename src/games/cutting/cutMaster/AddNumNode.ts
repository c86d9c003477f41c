import { Component, Label, tween } from '../../../engine';

/** An amount that rises over its zone and fades. */
export class AddNumNode extends Component {
  setLabelNode(text: string): void {
    const labelNode = this.node.first(Label)!;
    labelNode.text = text;
    tween(labelNode.node)
      .delay(0.2)
      .to(0.3, { opacity: 0, y: labelNode.node.y + 50 })
      .call(() => this.node.destroy())
      .start();
  }
}
