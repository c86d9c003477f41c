import { SoundMgr } from '../../../core/services/SoundMgr';
import { Component, Label, type Node, tween } from '../../../engine';
import { beckon } from '../../../kits/screen/refusal';

/** The note of a frightening spot. It stays until it is closed. */
export class ShowDialog extends Component {
  text = '';
  btnClose!: Node;
  txtLabel!: Label;
  private isClosed = false;

  override onLoad(): void {
    this.btnClose = this.node.child('close')!;
    this.txtLabel = this.node.child('txtLabel')!.get(Label)!;
    this.txtLabel.text = this.text;
    this.btnClose.on('start', this.clickBtnClose, this);
    // Takes the touches that would otherwise be misses on the picture below.
    this.node.on('start', () => !this.isClosed && beckon(this.btnClose), this);
  }

  showNode(): void {
    this.node.siblingIndex = this.node.parent!.children.length - 1;
    tween(this.node).to(0.1, { scale: 1 }).start();
  }

  clickBtnClose(): void {
    if (this.isClosed) return;
    this.isClosed = true;
    SoundMgr.playSound('close');
    // It takes touches until it has faded: a quick second tap would be a miss on the picture below.
    tween(this.node)
      .to(0.3, { opacity: 0 })
      .call(() => {
        this.node.active = false;
      })
      .start();
  }
}
