/*
 * Picks the customer's words and passes them to the speech bubble. Loading shows the opening line,
 * so that text must be in place by then. Scanned goods, too much money and too little each have a
 * list with its own last index, so one list doesn't disturb another's turn.
 */
import { Component, type Label, stage } from '../../../engine';
import { SpeechBubble } from '../../../kits/actors/SpeechBubble';

/** What the customer says. An index of −1 is a line by chance, never the same one twice running. */
export class GCDialogLogic extends Component {
  beforeSaleContent = '';
  onSannerContent: readonly string[] = [];
  onGiveMoreContent: readonly string[] = [];
  onGiveLessContent: readonly string[] = [];
  onBeiSaoContent = '';
  onWinContent = '';
  onSannerIndex = -1;
  onGiveMoreIndex = -1;
  onGiveLessIndex = -1;

  get label(): Label {
    return this.bubble.label;
  }
  private get bubble(): SpeechBubble {
    return this.node.get(SpeechBubble)!;
  }

  override onLoad(): void {
    this.showBeforeSaleDialog();
  }

  showBeforeSaleDialog(): void {
    this.say(this.beforeSaleContent);
  }
  showBeiSaoDialog(): void {
    this.say(this.onBeiSaoContent);
  }
  showWinDialog(): void {
    this.say(this.onWinContent);
  }
  showOnSannerDialog(index: number): void {
    this.onSannerIndex = this.sayOneOf(this.onSannerContent, index, this.onSannerIndex);
  }
  showOnGiveMoreDialog(index: number): void {
    this.onGiveMoreIndex = this.sayOneOf(this.onGiveMoreContent, index, this.onGiveMoreIndex);
  }
  showOnGiveLessDialog(index: number): void {
    this.onGiveLessIndex = this.sayOneOf(this.onGiveLessContent, index, this.onGiveLessIndex);
  }

  /** Answers the index that is to be remembered. */
  private sayOneOf(lines: readonly string[], index: number, last: number): number {
    // A line asked for by its index isn't remembered.
    if (index !== -1) {
      this.say(lines[index]);
      return last;
    }
    // With three lines and 1 said last, the choice is 0 or 2. A single line leaves no others, so
    // `?? 0` says it again.
    const others = [...lines.keys()].filter((i) => i !== last);
    const pick = others[Math.floor(stage.random() * others.length)] ?? 0;
    this.say(lines[pick]);
    return pick;
  }
  private say(line?: string): void {
    // The scanner asks for the same words on each move over the customer; the bubble isn't started
    // anew for them.
    if (line !== this.label.text) this.bubble.say(line);
  }
}
