/*
 * Chooses the line for the speech bubble below its own node: a greeting on load, one line for the
 * right amount, and two lists that each keep their own turn.
 */
import { Component } from '../../../engine';
import { SpeechBubble } from '../../../kits/actors/SpeechBubble';

/** What the patient says. The lines for too much and too little each take turns. */
export class Dialog extends Component {
  normalContent = '';
  rightContent = '';
  excessContent: readonly string[] = [];
  noExcessContent: readonly string[] = [];
  excessIndex = 0;
  noExcessIndex = 0;

  override onLoad(): void {
    this.say(this.normalContent);
  }

  showExcessDialog(): void {
    // The index wraps before it is read, so two lines are said in the order 0, 1, 0. An empty list
    // yields undefined, which say turns into an empty line.
    if (this.excessIndex >= this.excessContent.length) this.excessIndex = 0;
    this.say(this.excessContent[this.excessIndex++]);
  }
  showNoExcessDialog(): void {
    if (this.noExcessIndex >= this.noExcessContent.length) this.noExcessIndex = 0;
    this.say(this.noExcessContent[this.noExcessIndex++]);
  }
  showNoRightDialog(): void {
    this.say(this.rightContent);
  }

  private say(line = ''): void {
    this.node.first(SpeechBubble)!.say(line);
  }
}
