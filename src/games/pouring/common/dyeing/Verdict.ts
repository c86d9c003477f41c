/*
 * Plays the ending once the order of the painters has been judged. The customer and the speech
 * bubble react either way; then a right work is shown off, while a wrong one gets a ring at the
 * same spot on the work and on the sample.
 */
import { Component, ease, Figure, type Node, pictureNode, tween } from '../../../../engine';
import { SpeechBubble } from '../../../../kits/actors/SpeechBubble';
import { EffectPool } from '../../../../kits/screen/EffectPool';
import { showOff } from '../painting/showOff';
import { flawRing } from './art';
import { type DyeBoard, flawOf } from './strokes';

/** Shows how the work came out: the customer's joy, or where it differs from the sample. It sits on the board. */
export class Verdict extends Component {
  board!: DyeBoard;

  show(isRight: boolean, order: readonly number[]): void {
    const { node } = this;
    const work = node.find('floorWork/work')!;
    node
      .child('customer')!
      .get(Figure)!
      .play(isRight ? 'shengli' : 'shibai', true);
    node.first(SpeechBubble)!.say(isRight ? '一模一样！' : '这里不一样哦');
    // The chalk dots go in both cases, so that only paint is left to look at.
    tween(work.child('guides')!).to(0.2, { opacity: 0 }).start();
    if (!isRight) {
      this.ring(order, work, node.child('sample')!);
      return;
    }
    showOff(work, node.first(EffectPool)!);
  }

  private ring(order: readonly number[], ...pictures: Node[]): void {
    const flaw = flawOf(this.board, order);
    if (!flaw) return;
    for (const picture of pictures) {
      // The board counts y downwards and nodes count it upwards, hence the minus.
      const ring = pictureNode('flaw', flawRing(), { x: flaw.x, y: -flaw.y, scale: 2 });
      picture.add(ring);
      tween(ring).to(0.25, { scale: 1 }, ease.backOut).start();
    }
  }
}
