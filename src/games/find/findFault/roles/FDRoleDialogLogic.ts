import { Component, type Label } from '../../../../engine';
import { SpeechBubble } from '../../../../kits/actors/SpeechBubble';

export interface LayerDialog {
  /** What is said when a picture comes into view, by its index. */
  dialogArr: readonly string[];
}

/** The role's lines; it stands on the node of a speech bubble. */
export class FDRoleDialogLogic extends Component {
  beforeStartContext = '';
  winContext = '';
  failContext = '';
  layerDialog: readonly LayerDialog[] = [];

  get label(): Label {
    return this.bubble.label;
  }
  private get bubble(): SpeechBubble {
    return this.node.get(SpeechBubble)!;
  }

  override onLoad(): void {
    this.showBeforeContent();
  }

  showDialog(layer: number, index: number): void {
    this.bubble.say(this.layerDialog[layer]?.dialogArr[index]);
  }
  showBeforeContent(): void {
    this.bubble.say(this.beforeStartContext);
  }
  showWinContent(): void {
    this.bubble.say(this.winContext);
  }
  showFailContent(): void {
    this.bubble.say(this.failContext);
  }
}
