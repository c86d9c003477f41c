import { SoundMgr } from '../../../core/services/SoundMgr';
import { Component, Label, type Node, tween } from '../../../engine';

/** The note of a frightening spot. It stays until it is closed. */
export class ShowDialog extends Component {
  text = '';
  btnClose!: Node;
  txtLabel!: Label;

  onLoad(): void {
    this.btnClose = this.node.child('close')!;
    this.txtLabel = this.node.child('txtLabel')!.get(Label)!;
    this.txtLabel.text = this.text;
    this.btnClose.on('start', this.clickBtnClose, this);
    // Takes the touches that would otherwise be misses on the picture below.
    this.node.on('start', () => {}, this);
  }

  showNode(): void {
    this.node.siblingIndex = this.node.parent!.children.length - 1;
    tween(this.node).to(0.1, { scale: 1 }).start();
  }

  clickBtnClose(): void {
    SoundMgr.playSound('close');
    this.node.active = false;
  }
}
