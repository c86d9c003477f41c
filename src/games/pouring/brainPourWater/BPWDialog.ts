import { Component, ease, type Label, stage, tween } from '../../../engine';

/** A guest's speech bubble. */
export class BPWDialog extends Component {
  /** The opening line. */
  beforeDrawContent = '';
  /** Lines for while the picture is coloured. */
  onDrawContent: readonly string[] = [];
  gameWinContent = '';
  gameLoseContent = '';
  label!: Label;
  /** Which of the painting lines is on show. */
  onDrawIndex = -1;

  override onLoad(): void {
    this.showBeforeSaleDialog();
  }

  showBeforeSaleDialog(): void {
    this.say(this.beforeDrawContent);
  }
  /** −1 draws one that is not on show. */
  showOnDrawDialog(index: number): void {
    if (index >= 0) {
      this.say(this.onDrawContent[index]);
      return;
    }
    const others = this.onDrawContent.map((_, i) => i).filter((i) => i !== this.onDrawIndex);
    if (!others.length) return;
    this.onDrawIndex = others[Math.floor(stage.random() * others.length)];
    this.say(this.onDrawContent[this.onDrawIndex]);
  }
  showGameWinDialog(): void {
    this.say(this.gameWinContent);
  }
  showGameLoseDialog(): void {
    this.say(this.gameLoseContent);
  }

  private say(text: string): void {
    this.label.text = text;
    tween(this.node).set({ scale: 0.8 }).to(0.18, { scale: 1 }, ease.backOut).start();
  }
}
