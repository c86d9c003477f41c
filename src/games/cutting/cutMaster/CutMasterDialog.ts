/*
 * Says the lines of one list at a time, each of which books the next by a timer. A new line first
 * drops what was booked, so starting one talk ends the other.
 */
import { Component } from '../../../engine';
import { SpeechBubble } from '../../../kits/actors/SpeechBubble';

/** The seller's talk, line after line and round again. It sits on the node of a speech bubble. */
export class CutMasterDialog extends Component {
  beforeSaleContent: readonly string[] = [];
  beforeDeltaTime = 1;
  afterSaleContent: readonly string[] = [];
  afterDeltaTime = 1;
  beforeSaleIndex = 0;
  afterSaleIndex = 0;

  override onLoad(): void {
    this.showBeforeSaleDialog();
  }
  onReset(): void {
    this.beforeSaleIndex = this.afterSaleIndex = 0;
    this.showBeforeSaleDialog();
  }

  showBeforeSaleDialog(): void {
    // With three lines the index goes 0, 1, 2, 3, and 3 % 3 begins again at 0; an empty list would
    // make it NaN.
    this.beforeSaleIndex %= this.beforeSaleContent.length;
    this.say(this.beforeSaleContent[this.beforeSaleIndex++], this.beforeDeltaTime, () => this.showBeforeSaleDialog());
  }
  showAfterSaleDialog(): void {
    this.afterSaleIndex %= this.afterSaleContent.length;
    this.say(this.afterSaleContent[this.afterSaleIndex++], this.afterDeltaTime, () => this.showAfterSaleDialog());
  }

  private say(line: string, seconds: number, next: () => void): void {
    this.unscheduleAll();
    this.node.get(SpeechBubble)!.say(line);
    this.scheduleOnce(next, seconds);
  }
}
