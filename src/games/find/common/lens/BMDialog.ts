import { Component, textWidth } from '../../../../engine';
import { SpeechBubble } from '../../../../kits/actors/SpeechBubble';

/** The lines of a level's role; it stands on the node of a speech bubble. */
export class BMDialog extends Component {
  beforeSaleContent = '';
  /** For finds. */
  onSaleContent: readonly string[] = [];
  findWrongContent = '';
  gameWinContent = '';
  gameLoseContent = '';

  private get bubble(): SpeechBubble {
    return this.node.get(SpeechBubble)!;
  }

  override onLoad(): void {
    this.showBeforeSaleDialog();
  }

  showBeforeSaleDialog(): void {
    this.say(this.beforeSaleContent);
  }
  /** −1: any line but the one that was drawn last. */
  showOnSaleDialog(index: number): void {
    if (index === -1) this.bubble.sayAny(this.onSaleContent);
    else this.say(this.onSaleContent[index]);
  }
  showFindWrongDialog(): void {
    this.say(this.findWrongContent);
  }
  showGameWinDialog(): void {
    this.say(this.gameWinContent);
  }
  showGameLoseDialog(): void {
    this.say(this.gameLoseContent);
  }

  /** A long line breaks after the mark nearest to its middle, not before its last word. */
  private say(line: string | undefined): void {
    if (line === undefined) return;
    const { size, wrap } = this.bubble.label;
    const offMiddle = (at: number) => Math.abs(at - line.length / 2);
    const marks = [...line.slice(0, -1).matchAll(/[，！？：]|……/g)].map((mark) => mark.index + mark[0].length);
    const [cut] = marks.sort((a, b) => offMiddle(a) - offMiddle(b));
    this.bubble.say(cut && textWidth(line, size) > wrap ? `${line.slice(0, cut)}\n${line.slice(cut)}` : line);
  }
}
