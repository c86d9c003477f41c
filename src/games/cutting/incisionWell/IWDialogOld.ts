/*
 * Lets the customer's speech bubble answer a weighing: a miss brings a random remark and a short
 * animation, then the order again, while a hit brings thanks. It sits on the bubble's own node,
 * where it looks up `SpeechBubble`.
 */
import { Component, Figure, type Node } from '../../../engine';
import { playInTurn } from '../../../kits/actors/playInTurn';
import { SpeechBubble } from '../../../kits/actors/SpeechBubble';

/** What the customer says to a weighing that misses. */
export class IWDialogOld extends Component {
  customer!: Node;
  /** Said again after each remark. */
  order = '';

  showExcessDialog(): void {
    this.remark(['太多啦，拿下去再切切！', '多了多了，吃不完！', '超了，少一点吧！']);
  }
  showNoExcessDialog(): void {
    this.remark(['还不够，再来一点！', '少了少了，再添点！', '还差一些哦！']);
  }
  showThanks(): void {
    // A reminder from a miss less than 2.5 seconds ago would otherwise replace the thanks with the
    // order.
    this.unscheduleAll();
    this.node.get(SpeechBubble)!.say('刚刚好，谢谢老板！');
  }

  private remark(lines: readonly string[]): void {
    const bubble = this.node.get(SpeechBubble)!;
    bubble.sayAny(lines);
    playInTurn(this.customer.get(Figure)!, ['zhaoduo', 'zhaoduo', 'daiji']);
    // Drops the reminder of an earlier miss, so that a new remark stays for its full 2.5 seconds.
    this.unscheduleAll();
    this.scheduleOnce(() => bubble.say(this.order), 2.5);
  }
}
