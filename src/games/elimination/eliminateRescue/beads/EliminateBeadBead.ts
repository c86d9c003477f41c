/*
 * Keeps a bead's colour number and shows its selection by switching the mark, with a small pop
 * from 0.8 to full size on either change.
 */
import { Component, ease, tween } from '../../../../engine';

export class EliminateBeadBead extends Component {
  /** Its colour. */
  id = 0;

  setSelect(flag: boolean): void {
    this.node.child('mark')!.active = flag;
    tween(this.node.child('look')!).set({ scale: 0.8 }).to(0.2, { scale: 1 }, ease.backOut).start();
  }
}
